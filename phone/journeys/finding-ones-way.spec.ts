import { expect } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { localServer } from 'server/local/client'
import { conversations } from 'server/world/conversations'
import { askAs, gather } from '../../e2e/gather'
import { follow } from '../user/places'
import { under } from '../views/view'
import { chat, test } from './fixtures'

/** Longer than the pause after which Home opens what waits for it. */
const HOME_PAUSE = 1000

test('on iPhones a tile’s page closes when it opens a community, and reopens on the way back', async ({
  start,
  platform,
}) => {
  test.skip(platform !== 'ios', 'elsewhere a community opens over the tile')
  const phone = start()
  await phone.see('Good to see you, Ana!')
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

test('a sheet stays centred when a tablet’s window is resized', async ({ start, platform }) => {
  test.skip(platform !== 'ios', 'Android always tells the size')
  const phone = start()
  await phone.press('Ranked until we drop')
  await phone.see('Join Lobby')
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

test('the system’s back action asks before discarding changes, and goes back one step at a time', async ({ start }) => {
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
  await phone.press('Friends')
  await phone.press('Sunday Squad')
  await phone.press('Create\nLobby')
  await phone.see('Invite Group member(s)')
  await phone.press('Back')
  await phone.see('Create\nLobby') // no longer covered
})

test('a notification about the open lobby chat changes nothing, and the system’s back action returns to the lobby', async ({
  start,
  server,
}) => {
  await gather(server.url, 'ana', 'ben')
  const phone = start({ pressed: { data: { notification_type: 'lobby_join' } } })
  await phone.press('Message Lobby')
  await phone.see('Add a photo or video')
  const { id } = [...conversations(server.world()).values()].find(({ context }) => context === 'lobbies') ?? {}
  phone.emit('rnfb_messaging_notification_opened', { data: { ...chat, object_id: id } })
  await wait(HOME_PAUSE)
  await follow(phone, ['Add a photo or video', 'Gallery']) // not covered
  await phone.goBack()
  await phone.see('Lobby Settings')
})

test('the system’s back action keeps the options chosen for a post', async ({ start }) => {
  const phone = start()
  await follow(phone, ['Create', 'Create Post', 'Allow Comments', 'No one'])
  await phone.goBack()
  await follow(phone, ['People', 'ben'])
  await phone.goBack()
  await phone.see('No one')
  await phone.see('ben')
})

test('a community without rules and minimum age can be joined even if the server can’t tell the user’s age', async ({
  start,
  server,
}) => {
  await (await askAs(server.url, 'ana'))('POST', '/communities/sunday-fairway/leave')
  await localServer(server.url).fail({ method: 'GET', path: '*/age-verification-status', status: 500, times: 99 })
  const phone = start({ link: 'com.tolva://open?linkType=community&communityId=sunday-fairway' })
  await phone.press('Join Community')
  await phone.press('Accept & Join')
})
