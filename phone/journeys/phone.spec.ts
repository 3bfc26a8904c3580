import { execFile } from 'node:child_process'
import { promisify } from 'node:util'
import { expect } from '@playwright/test'
import { events } from 'app/i18n/en/events'
import { localServer } from 'server/local/client'
import { crowdId } from 'server/world/crowd'
import { externalAccountOf } from 'server/world/external-accounts'
import { CODE } from 'server/world/people'
import { type Device, startDevice } from '../device'
import type { Storage } from '../system/storage'
import { settle } from '../user/places'
import { findOutOfReach } from '../user/reach'
import { findMisfits } from '../user/room'
import type { View } from '../views/view'
import { signIn, test } from './fixtures'

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}

/** Buttons that nobody who listens reaches: iOS reads an accessible view as one element. */
const findBuried = ({ props, children }: View, isBuried = false): string[] => {
  const isButton = props.accessible && props.accessibilityRole === 'button' && !props.accessibilityElementsHidden
  const name = `The button "${props.accessibilityLabel ?? ''}" stands in another one`
  return [
    ...(isBuried && isButton ? [name] : []),
    ...children.flatMap((child) => findBuried(child, isBuried || props.accessible === true)),
  ]
}

test('each page of the gallery draws itself, with room for all texts, fields and buttons', async ({
  platform,
  server,
}) => {
  const storage: Storage = { secrets: {}, values: {} }
  const bundle = `dist-phone/gallery/${platform}.js`
  const phone = startDevice({ platform, bundle, server: server.url, storage })
  const faults: Record<string, unknown[]> = {}
  for (const page of phone.apps()) {
    phone.open(page)
    await settle(phone, 100, 1000)
    const errors = [...phone.errors.splice(0), ...findMisfits(phone.screen)]
    if (platform === 'ios') errors.push(...phone.screen.views().flatMap((view) => findBuried(view)))
    if (errors.length) faults[page] = errors
  }
  phone.stop()
  expect(faults).toEqual({})
})

test('the engine of phones understands all of the code', async ({ bundle }, testInfo) => {
  const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`
  // The compiler replaces its output file: run as root, it would replace /dev/null.
  const output = testInfo.outputPath('code.hbc')
  await promisify(execFile)(compiler, ['-emit-binary', '-O0', '-w', '-out', output, bundle])
})

test('ana signs in, finds herself signed in after a restart, and signs out', async ({ start }) => {
  await signIn(start())
  const phone = start()
  await phone.see('Good to see you, Ana!')

  await phone.press('Friends')
  await phone.press('Settings')
  await phone.press('Log Out')
  await phone.choose('Logout')
  await phone.see('Join Tolva')
})

test('the last country can be chosen while one types the number', async ({ start }) => {
  const phone = start()
  await phone.press('Login')
  await phone.type('Phone number', '2')
  await settle(phone) // the page takes the focus once more
  await phone.press('United States')
  await phone.scrollTo('Zimbabwe')
  await phone.press('Zimbabwe')
  await phone.see('+263')
})

test('a new user joins with a picture', { tag: '@small' }, async ({ start, server }) => {
  const phone = start()
  await phone.press('Join Tolva')
  await phone.type('Phone number', '2015550199')
  await phone.press('Next')
  await phone.type('Verify your Phone', CODE)
  await phone.press('Continue')
  await phone.type('Enter Username', 'newcomer')
  await phone.press('Next')
  await phone.press('Choose profile picture')
  await phone.press('Done')
  await phone.press('Create Account')
  await phone.press('Skip')
  await phone.choose('Skip')
  await phone.choose('Skip')
  await phone.press("I don't want to invite my friends")
  await phone.see('Good to see you, newcomer!')
  const image = expect.objectContaining({ type: 'image/jpeg' })
  const upload = expect.objectContaining({ path: '/upload-profile-pic', body: { image } })
  await expect.poll(localServer(server.url).requests).toContainEqual(upload)
})

test('ana joins an event', { tag: '@small' }, async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Events')
  await phone.scrollTo('Coffee Break Cup')
  await phone.press('Coffee Break Cup')
  await phone.see('Join')
  expect(findOutOfReach(phone.screen)).toEqual([])
  await phone.press('Join')
  await phone.press(events.eventDetails.termsCheckboxText)
  await phone.press('Join')
  await phone.see('You have successfully joined Coffee Break Cup. GLHF!')
})

/** In another app. */
const openedIn = ({ calls }: Device) => calls.find(({ name }) => name.endsWith('openURL'))?.args

test('one person is found and asked, another invited by message', async ({ start, platform }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Friends')
  await phone.press('Add Friends')
  await phone.type('Search users on Tolva', 'foxglove')
  await phone.press('Add foxglove')
  await phone.see('Requested')
  await phone.press('Clear')
  await phone.press('Invite friends by SMS')
  const link = platform === 'ios' ? 'sms:&body=Join me on Tolva!' : 'sms:?body=Join me on Tolva!'
  await expect.poll(() => openedIn(phone)).toEqual([expect.stringContaining(link)])
})

test('a friend who was searched for is invited into a lobby', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Invite Friend(s)')
  await phone.type('Search', 'amara')
  await phone.press('Select amara')
  await phone.press('Send Invite') // above the keyboard
  await phone.see('Invite Sent...')
})

test('a person is found on Discover, also by who listens', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Discover')
  await phone.press('Search Tolva')
  await phone.type('Search Tolva', 'foxglove')
  await phone.press('foxglove')
  await phone.see('Up for anything but ranked')
})

test('ana comments under the names of others', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Comments: 10')
  await phone.see('nova_k')
  await phone.press('― Show 2 replies ―')
  await phone.press('― Show 3 replies ―')
  // Opened replies stand below their comment at the top, also after others were opened.
  const { tag } = await phone.see('I leave you alone for one evening and this happens.')
  await expect.poll(() => phone.screen.boxes().get(tag)?.top).toBeLessThan(phone.screen.window.height / 3)
  await phone.type('Comment as ana...', 'Well played')
  await phone.press('Post')
  await phone.see('Well played')
})

test('who replies to a comment sees it above the keyboard', async ({ start }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Comments: 10')
  await phone.press('Reply')
  const { tag } = await phone.see('Replying')
  await settle(phone, 700)
  await expect.poll(() => phone.screen.boxes().get(tag)?.top).toBeLessThan(phone.keyboard.top())
})

test('a contact is invited by message, once people know what leaves the phone and have allowed it', async ({
  start,
  platform,
}) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Friends')
  await phone.press('Add Friends')
  await phone.press('Invite from contacts')
  await phone.press('Invite Friends')
  await phone.choose('Continue')
  if (platform === 'android') {
    await phone.choose('Back')
    await phone.see('Invite friends by...')
    await phone.press('Invite Friends')
  }
  await phone.choose('Allow')
  await phone.press('Invite Dina Poe')
  await phone.see('Invited Dina Poe')
  await expect.poll(() => openedIn(phone)).toEqual([expect.stringContaining('sms:+12025550102')])
})

test('who listens to the phone puts badges in order', async ({ start, platform }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Profile')
  await phone.press('Edit')
  await phone.press('Manage Badges')
  const handle = () => phone.see('Place of Night Shift')
  const { accessible, accessibilityRole, role } = (await handle()).props
  // A role that iOS doesn't know takes the place of the older one.
  if (platform === 'ios') expect([accessible, accessibilityRole, role]).toEqual([true, 'adjustable', undefined])
  phone.screen.send(await handle(), 'topAccessibilityAction', { actionName: 'increment' })
  await expect.poll(async () => (await handle()).props.accessibilityValue).toMatchObject({ text: 'Displayed, place 1' })
})

test('an outside account is linked in the system’s browser', async ({ start, server }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Friends')
  await phone.press('Settings')
  await phone.press('Additional Connections')
  await phone.press('Twitch')
  await expect.poll(() => externalAccountOf(server.world(), 'user-ana', 'twitch')).toBeTruthy()
})

test('in a call the service does what the buttons say, and others are heard of', async ({ start, platform }) => {
  const phone = start()
  await signIn(phone)
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await phone.see('in voice chat')
  const sound = { muted: false, deafened: false, leaderMuted: false, leaderDeafened: false }
  phone.voice.join(8, crowdId('nova_k'), { action: 'audio_state', user_id: crowdId('nova_k'), ...sound })
  await phone.see('N nova_k in voice chat')
  await phone.press('Mute')
  await phone.see('Unmute')

  // Android may recreate the activity during a call.
  phone.close()
  phone.open('main')
  await phone.press('Voice Connect: Ranked until we drop')
  await phone.see('Unmute')
  await phone.press('Leave Voice')
  await phone.see('Join with Voice')

  await expect
    .poll(() => phone.voice.calls)
    .toEqual(
      expect.arrayContaining([
        { name: 'joinChannelWithUserAccount', params: expect.objectContaining({ userAccount: 'user-ana' }) },
        { name: 'muteLocalAudioStream', params: { mute: true } },
        { name: 'leaveChannel', params: {} },
      ]),
    )
  // Android revokes the microphone in the background unless a notification shows the call.
  const ofNotification = () => phone.calls.filter(({ name }) => /displayNotification|stopForegroundService/.test(name))
  await expect.poll(() => ofNotification().length > 1).toBe(platform === 'android')
  // It has to be there before one is back in the game, and the engine takes a second to start.
  const first = (method: string) => phone.calls.findIndex(({ name }) => name.endsWith(method))
  expect(first('.displayNotification')).toBeLessThan(first('.callApi'))
})

test('a press on a notification opens the closed app where it leads', async ({ start }) => {
  await signIn(start())
  const data = { object_type: 'direct-message-context', object_id: 'chat-ana-ben', user_notification_id: '1' }
  const phone = start({ pressed: { notification: { title: 'ben' }, data } })
  await phone.see('Message')
})

test('who has put the phone away while searching accepts the group from its notification', async ({
  start,
  server,
  platform,
}) => {
  const local = localServer(server.url)
  await local.matchmaking({ aloneMs: 1e9 })
  const searching = start()
  await signIn(searching)
  await searching.press('Find Players')
  await searching.press('Call of Duty')
  await searching.press('Find Players')
  await searching.see('Looking For Group')
  if (platform === 'android') {
    await settle(searching)
    await searching.goBack() // the sheet becomes a bar, which covers no tab
    await searching.goBack()
    await searching.press('Profile')
  }
  searching.stop()

  await local.matchmaking({ aloneMs: 0 })
  const data = { notification_type: 'lfg_matchup_found' }
  const phone = start({ pressed: { notification: { title: 'Your group is here!' }, data } })
  await phone.see('Group Found')
  await phone.press('Accept')
  await phone.press('Add In-Game')
  await phone.see('Return to Lobby')
})

test('a message shows while it is being sent, and comes back if it could not be', async ({ start, server }) => {
  await signIn(start())
  const data = { object_type: 'direct-message-context', object_id: 'chat-ana-ben', user_notification_id: '1' }
  const phone = start({ pressed: { notification: { title: 'ben' }, data } })
  await localServer(server.url).fail({
    method: 'POST',
    path: '/dm-contexts/*/dm',
    delayMs: 2000,
    status: 500,
    times: 2,
  })
  await phone.type('Message ben', 'On my way')
  await phone.press('Send')
  await phone.see('Sending: On my way')
  await phone.see('Not sent: On my way')
  await phone.press('Take back')
  await phone.press('Send')
  await phone.see('ana: On my way')
})

test('what comes from outside reaches the open app', async ({ start, server, platform }) => {
  const phone = start()
  await signIn(phone)
  const data = { notification_type: 'friend_accept', showInForeground: 'true' }
  phone.emit('rnfb_messaging_message_received', { notification: { title: '<Ben> is your friend now' }, data })
  const shown = () => phone.calls.find(({ name }) => name === 'NotifeeApiModule.displayNotification')?.args
  const title = `${platform === 'android' ? '&lt;' : '<'}Ben> is your friend now` // Android reads HTML
  await expect.poll(shown).toEqual([expect.objectContaining({ title, data })])

  // A game asks for an account while somebody types.
  await phone.press('Discover')
  await phone.type('Search Tolva', 'foxglove')
  const code = (await fetch(`${server.url}/golf`)).url.split('/').at(-1)
  phone.emit('url', { url: `com.tolva://open?linkType=connectCode&code=${code}` })
  await phone.press('Connect')
  await phone.see('Confirm in-game to complete connection.')

  await localServer(server.url).maintenance({ undergoingMaintenance: true })
  await phone.see('Undergoing Maintenance')
})
