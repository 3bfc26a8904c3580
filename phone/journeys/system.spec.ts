import { readFileSync } from 'node:fs'
import { expect } from '@playwright/test'
import { blankVideoNotes } from 'app/utils/video-notes'
import { wait } from 'app/utils/wait'
import { localServer } from 'server/local/client'
import { CODE } from 'server/world/people'
import settings from '../../firebase.json'
import type { View } from '../views/view'
import { signIn, test } from './fixtures'

/** Longer than the pause after which Home opens what waits for it. */
const HOME_PAUSE = 1000

test('a tile of an iPhone’s Home leads into a community and is there again afterwards, until it is left', async ({
  start,
  platform,
}) => {
  test.skip(platform !== 'ios', 'elsewhere a community opens over the tile')
  const phone = start()
  await signIn(phone)
  const isTileOpen = () => phone.isOpen('HomeContentScreen')
  await phone.scrollTo('Find your people')
  await phone.press('Find your people')
  await phone.press('Night Owls')
  await phone.see('Feed')
  await wait(HOME_PAUSE)
  expect(isTileOpen()).toBe(false)

  await phone.press('Back')
  await expect.poll(isTileOpen).toBe(true)
  await phone.press('Home')
  await wait(HOME_PAUSE)
  expect(isTileOpen()).toBe(false)
})

test('who skips the question about notifications hears it at the next start; joining survives a lost activity', async ({
  start,
  platform,
}) => {
  const phone = start()
  await phone.press('Join Tolva')
  await phone.type('Phone number', '2015550199')
  await phone.press('Next')
  await phone.type('Verify your Phone', CODE)
  await phone.press('Skip')
  await phone.type('Enter Username', 'newcomer')
  await phone.press('Next')
  await phone.press('Create Account')
  await phone.see('Add your games')
  if (platform === 'android') {
    phone.close()
    phone.open('main')
    await phone.see('Good to see you, newcomer!')
  }
  const asked = ({ calls }: typeof phone) => calls.filter(({ name }) => /\.requestPermission$/.test(name)).length
  expect(asked(phone)).toBe(0)

  const next = start()
  await next.see('Good to see you, newcomer!')
  await expect.poll(() => asked(next)).toBe(1)
})

test('a phone whose number pad types other digits signs in', async ({ start }) => {
  const phone = start()
  await phone.press('Login')
  await phone.type('Phone number', '٢٠١٥٥٥٠١٢٣')
  await phone.press('Next')
  await phone.type("What's the code?", '۱۲۳۴۵۶')
  await phone.see('Good to see you, Ana!')
})

const penalty = { notification_type: 'community_user_penalty', object_type: 'community', object_id: 'night-owls' }

for (const isOwn of [false, true])
  test(`a penalty’s notification, shown by the ${isOwn ? 'open app' : 'system'}, explains it in the closed app`, async ({
    start,
  }) => {
    await signIn(start())
    const data = { ...penalty, communityName: 'Night Owls', penaltyText: 'warned', reason: 'Spam' }
    const phone = start({ pressed: { data, isOwn } })
    await phone.see('Attention')
    await phone.see('From Night Owls')

    // The sheet has opened before its area was measured, and reaches the lower edge all the same.
    const { tag } = await phone.see('I understand')
    await wait(1000)
    expect(phone.screen.boxes().get(tag)?.top).toBeGreaterThan(0.8 * phone.screen.window.height)
    await phone.press('I understand')
  })

test('a clip in full screen makes way for what a notification opens', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.scrollTo('Full screen')
  await phone.press('Full screen')
  await expect.poll(phone.isCovered).toBe(true)
  phone.emit('rnfb_messaging_notification_opened', { data: { notification_type: 'user_earned_badge' } })
  await expect.poll(phone.isCovered).toBe(false)
})

test('a sheet stands in the middle of a tablet’s window that changes its size', async ({ start, platform }) => {
  test.skip(platform !== 'ios', 'Android always tells the size')
  const phone = start()
  await signIn(phone)
  await phone.press('Ranked until we drop')
  await phone.see('Join Lobby')
  const under = (view: View): View[] => [view, ...view.children.flatMap(under)]
  const views = () => phone.screen.views().flatMap(under)
  const resize = (width: number) => {
    const [root] = views().filter(({ props }) => props.onLayout)
    if (root) phone.screen.send(root, 'topLayout', { layout: { x: 0, y: 0, width, height: 800 } })
  }
  const isBeside = (margin: number) => () => views().some(({ props }) => props.marginHorizontal === margin)
  resize(1000)
  await expect.poll(isBeside(180)).toBe(true)
  resize(700)
  await expect.poll(isBeside(30)).toBe(true)
})

test('a refused microphone is told once, with the way to the settings', async ({ start }) => {
  const phone = start()
  phone.voice.blockMicrophone()
  await signIn(phone)
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await phone.choose('Settings')
  await expect.poll(() => phone.calls.some(({ name }) => name.endsWith('openSettings'))).toBe(true)
  expect(phone.dialogs).toHaveLength(0)
})

test('a call that breaks behind a game is joined again', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await phone.see('in voice chat')
  phone.voice.breakBehindGame()
  const joins = () => phone.voice.calls.filter(({ name }) => name === 'joinChannelWithUserAccount').length
  await expect.poll(joins).toBe(2)
})

test('refused contacts are told with the way to the settings, since the system asks no more', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  phone.refuseContacts()
  await phone.press('Friends')
  await phone.press('Add Friends')
  await phone.press('Invite from contacts')
  await phone.press('Invite Friends')
  await phone.choose('Settings')
  await expect.poll(() => phone.calls.some(({ name }) => name.endsWith('openSettings'))).toBe(true)
})

test('a picture is sent with some lines of text, in a format that everybody can see', { tag: '@small' }, async ({
  start,
  server,
}) => {
  await signIn(start())
  const phone = start({ pressed: { data: { object_type: 'direct-message-context', object_id: 'chat-ana-ben' } } })
  await phone.press('Add a photo or video')
  await phone.press('Gallery')
  await phone.type('Message ben', 'Look:\nthe castle,\nfrom the hill,\nlast night')
  await phone.press('Send')
  const sent = async () => JSON.stringify(await localServer(server.url).requests())
  await expect.poll(sent).toContain('image/jpeg')
})

test('a clip leaves the phone as it was filmed, but without the place', async ({ start, server }) => {
  await signIn(start())
  const phone = start({ pressed: { data: { object_type: 'direct-message-context', object_id: 'chat-ana-ben' } } })
  const clip = Uint8Array.from(readFileSync('server/videos/castle-run.mp4'))
  const sent = Uint8Array.from(clip)
  phone.files['file:///clip.mp4'] = sent
  await phone.press('Add a photo or video')
  await phone.press('Gallery')
  await phone.press('Send')
  const requests = async () => JSON.stringify(await localServer(server.url).requests())
  await expect.poll(requests).toContain('video/mp4')
  for (const { at, bytes } of await blankVideoNotes((from, length) => clip.subarray(from, from + length), clip.length))
    clip.set(bytes, at)
  expect(Buffer.compare(sent, clip)).toBe(0)
})

test('nothing is sent without what an iPhone still fetches, unless that is given up', async ({ start, platform }) => {
  test.skip(platform !== 'ios', 'Android fetches it before the gallery closes')
  await signIn(start())
  const phone = start({ pressed: { data: { object_type: 'direct-message-context', object_id: 'chat-ana-ben' } } })
  let arrive = () => {}
  phone.gallery.isReady = new Promise((resolve) => {
    arrive = resolve
  })
  const pick = async () => {
    await phone.press('Add a photo or video')
    await phone.press('Gallery')
  }
  await pick()
  await phone.press('Cancel')
  await pick()
  await phone.see('Cancel')
  arrive()
  await phone.press('Send')
})

test('whoever closes an iPhone’s share sheet without a choice is still asked to invite friends', async ({
  start,
  platform,
}) => {
  test.skip(platform !== 'ios', 'Android doesn’t tell what comes of it')
  const phone = start()
  phone.refuseContacts()
  await phone.press('Join Tolva')
  await phone.type('Phone number', '2015550199')
  await phone.press('Next')
  await phone.type('Verify your Phone', CODE)
  await phone.press('Skip')
  await phone.type('Enter Username', 'newcomer')
  await phone.press('Next')
  await phone.press('Create Account')
  await phone.press('Skip')
  await phone.choose('Skip')
  await phone.choose('Skip')
  await phone.press('Invite Friends')
  await phone.choose('Cancel')
  await phone.press('Invite friends by...')
  await wait(1000)
  await phone.see('Invite Friends')
})

test('push messages have their channel from the first start on', async ({ start, platform }) => {
  test.skip(platform !== 'android', 'only Android has channels')
  const phone = start()
  await phone.see('Join Tolva')
  const created = phone.calls.filter(({ name }) => name.endsWith('createChannel')).map(({ args }) => args[0])
  const id = settings['react-native'].messaging_android_notification_channel_id
  expect(created).toContainEqual(expect.objectContaining({ id }))
})

test('a clip that another app shares opens in the composer once, whether the app was open or not', async ({
  start,
  server,
}) => {
  await signIn(start())
  const clips = ['owl_owl_owl', 'fox_fox_fox'].map((id) => `https://www.youtube.com/watch?v=${id}`)
  const phone = start({ shared: `Look: ${clips[0]}` })
  await phone.see('Create a Post')
  phone.share(`And this: ${clips[1]}`)
  const asked = async () =>
    (await localServer(server.url).requests()).flatMap(({ path, body }) => (path.endsWith('/url/validate') ? body : []))
  await expect.poll(asked).toEqual(clips.map((url) => ({ url })))
})

test('a new version waits for a return on which nobody presses anything, and no notification leads elsewhere', async ({
  start,
}) => {
  const phone = start()
  await signIn(phone)
  const { updates } = phone
  const comeBack = async () => {
    for (const app_state of ['background', 'active']) phone.emit('appStateDidChange', { app_state })
    await wait(0) // the app hears of it
  }
  await wait(3000) // Home looks for news once more after a sign-in
  updates.publish()
  await comeBack()
  await expect.poll(updates.isFetched).toBe(true)
  await wait(1500)
  await comeBack()
  await phone.press('Discover')
  await wait(1500)
  await comeBack()
  phone.emit('rnfb_messaging_notification_opened', { data: penalty })
  await phone.see('Attention')
  await wait(1500)
  expect(updates.installed()).toBe(0)
  // A slow machine may still be sending something.
  await expect(async () => {
    await comeBack()
    await expect.poll(updates.installed, { timeout: 2000 }).toBe(1)
  }).toPass()
})

for (const [way, opening, page] of [
  [
    'push message',
    { pressed: { data: { ...penalty, communityName: 'Night Owls', penaltyText: 'warned' } } },
    'Attention',
  ],
  ['link', { link: 'com.tolva://open?linkType=community&communityId=healers-union' }, 'Community Settings'],
] as const)
  test(`no new version comes between a ${way} that opens the closed app and where it leads`, async ({ start }) => {
    await signIn(start())
    const phone = start(opening)
    phone.updates.publish()
    await phone.see(page)
    await expect.poll(phone.updates.isFetched).toBe(true)
    await wait(2000)
    expect(phone.updates.installed()).toBe(0)
  })

test('the phone’s own way back asks before changes go, and takes several steps one by one', async ({ start }) => {
  await signIn(start())
  const phone = start({ link: 'com.tolva://open?linkType=community&communityId=healers-union' })
  await phone.press('Community Settings')
  await phone.press('Rules')
  await phone.press('Edit Bring your own potions')
  await phone.type('Rule Name', 'Potions are shared')
  await phone.goBack()
  await phone.choose('Cancel')
  await phone.see('Publish')
  await phone.goBack()
  await phone.choose('Leave')
  await phone.see('Community Rules')

  const next = start()
  await next.press('Friends')
  await next.press('Settings')
  await next.press('Manage Account')
  await next.press('Delete Account')
  await next.press('Need a break')
  await next.press('Next')
  await next.see('Tell us more here...')
  await next.goBack()
  await next.see('Need a break')
  await next.goBack()
  await next.see('Manage Account')
})

test('"Back" in the sheet of a group’s new lobby closes it', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Friends')
  await phone.press('Sunday Squad')
  await phone.press('Create\nLobby')
  await phone.see('Invite Group member(s)')
  await phone.press('Back')
  await phone.see('Create\nLobby') // no longer covered
})

test('a half-written post is there again after a change of the system’s settings, as after a restart', async ({
  start,
  platform,
}) => {
  let phone = start()
  await signIn(phone)
  const openComposer = async () => {
    await phone.press('Create')
    await phone.press('Create Post')
  }
  await openComposer()
  await phone.type('Type Something...', 'Half of a long story')
  if (platform === 'android') phone.recreate()
  else phone = start() // iPhones keep the pages
  await phone.see('Good to see you, Ana!')
  await openComposer()
  await phone.see('Half of a long story')
})
