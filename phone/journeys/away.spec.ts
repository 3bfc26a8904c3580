import { expect } from '@playwright/test'
import type { NotificationsPage } from 'app/api/records/notifications'
import { wait } from 'app/utils/wait'
import { localServer } from 'server/local/client'
import { comments } from 'server/world/comments'
import { conversations } from 'server/world/conversations'
import { events, type StoredEvent } from 'server/world/events'
import { tellOfFollower } from 'server/world/friend-news'
import { notificationsOf } from 'server/world/notifications'
import { askAs, gather } from '../../e2e/gather'
import { signIn } from '../../e2e/signed-in-start'
import type { Device } from '../device'
import { follow } from '../user/places'
import { under } from '../views/view'
import { chat, test } from './fixtures'

for (const hasPicture of [false, true])
  test(`a ${hasPicture ? 'picture' : 'message'} that was pending when the phone suspended the app is sent on return`, async ({
    start,
    server,
  }) => {
    const phone = start({ pressed: { data: chat } })
    const path = `/dm-contexts/*/dm${hasPicture ? '/media' : ''}`
    await localServer(server.url).fail({ method: 'POST', path, delayMs: 10_000, status: 0 })
    if (hasPicture) {
      await phone.press('Add a photo or video')
      await phone.press('Gallery')
    }
    await phone.type('Message ben', 'On my way')
    await phone.press('Send')
    await phone.returnAfter(60_000)
    const arrived = () => [...(conversations(server.world()).get(chat.object_id)?.messages.values() ?? [])]
    await expect.poll(() => arrived().map(({ text }) => text)).toContain('On my way')
  })

test('a page that was loading when the phone suspended the app is complete on return', async ({ start, server }) => {
  const phone = start()
  await localServer(server.url).fail({ method: 'GET', path: '/events-browse', delayMs: 10_000, status: 0 })
  await phone.press('Events')
  await phone.returnAfter(60_000)
  await phone.see('Long Run')
})

for (const [way, page] of [
  ['its icon', 'Good to see you, Ana!'],
  ['a notification', 'Message ben'],
] as const)
  test(`an app that a push message woke before the first unlock stays signed in, and ${way} opens the right page`, async ({
    start,
    storage,
    platform,
  }) => {
    const isPressed = way === 'a notification'
    test.skip(isPressed && platform === 'android', 'Android starts no app before it')
    storage.isLocked = true
    const phone = start()
    await phone.see('Join Tolva')
    phone.emit('appStateDidChange', { app_state: 'background' })
    storage.isLocked = false
    if (isPressed) phone.emit('rnfb_messaging_notification_opened', { data: chat })
    phone.emit('appStateDidChange', { app_state: 'active' })
    await expect.poll(phone.updates.installed).toBe(1)
    expect(phone.errors.splice(0)).toEqual([expect.stringContaining('not allowed')])
    await start({ memory: phone.memory }).see(page)
  })

test('a call that ended in the background is reported on return', async ({ start, server }) => {
  const phone = start()
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await phone.see('in voice chat')
  await localServer(server.url).fail({ method: 'GET', path: '/dm-contexts/*/join-voice-token', status: 500, times: 9 })
  phone.voice.breakBehindGame()
  await phone.see('Join with Voice')
  phone.emit('appStateDidChange', { app_state: 'active' })
  await expect.poll(() => phone.dialogs.length).toBe(1)
})

test('a game account that is confirmed in the game while the phone is locked is connected on return', async ({
  start,
  server,
}) => {
  const game = (await fetch(`${server.url}/golf`)).url
  const phone = start({ link: `com.tolva://open?linkType=connectCode&code=${game.split('/').at(-1)}` })
  await phone.press('Connect')
  await phone.see('Confirm in-game to complete connection.')
  await fetch(game, { method: 'POST', body: new URLSearchParams({ answer: 'confirm' }) })
  await phone.returnAfter(180_000)
  await phone.see('New Game Connected!')
})

test('an alert doesn’t close the dialog that is open', async ({ start }) => {
  const phone = start({ link: 'com.tolva://open?linkType=community&communityId=healers-union' })
  await phone.press('Community Settings')
  await phone.press('Rules')
  await phone.press('Edit Bring your own potions')
  await phone.type('Rule Name', 'Potions are shared')
  await phone.goBack()
  await expect.poll(() => phone.dialogs.length).toBe(1)
  phone.share('Nothing to see')
  await phone.choose('Ok')
  await phone.choose('Leave')
  await phone.see('Community Rules')
})

/** To be repeated: rows count as seen only after a moment. */
async function leaveFor<Answer>(phone: Device, look: () => Promise<Answer>) {
  phone.emit('appStateDidChange', { app_state: 'background' })
  const answer = await look()
  phone.emit('appStateDidChange', { app_state: 'active' })
  return answer
}

test('opened alerts count as read even if the app then goes to the background', async ({ start, server }) => {
  const phone = start()
  await phone.press('Alerts, 11')
  await phone.see('Mark all as read (11)')
  const ask = await askAs(server.url, 'ana')
  const unread = async () => (await ask('GET', '/user-notifications/unread/count')).count
  await expect.poll(() => leaveFor(phone, unread)).toBeLessThan(11)
})

test('an alert that arrives while another page covers the alerts stays unread until they are shown', async ({
  start,
  server,
}) => {
  const phone = start()
  const news = 'ben follows you now'
  const ask = await askAs(server.url, 'ana')
  const unread = async () => {
    const { notifications }: NotificationsPage = await ask('GET', '/user-notifications')
    return notifications.filter(({ viewed }) => !viewed).map(({ notification_type }) => notification_type)
  }
  await follow(phone, ['Alerts, 11', 'Notifications'])
  tellOfFollower(server.world(), 'user-ana', 'user-ben')
  const [alert] = notificationsOf(server.world(), 'user-ana')
  const push = () => phone.emit('rnfb_messaging_message_received', { data: { notification_type: 'new_follower' } })
  for (const _ of ['new', 'updated']) {
    push()
    await wait(2000)
    if (alert) alert.sort_updated_at++
  }
  await phone.returnAfter(60_000)
  expect(await unread()).toContain('new_follower')

  await phone.goBack()
  await phone.see(news)
  await expect.poll(() => leaveFor(phone, unread)).not.toContain('new_follower')

  // An update makes it unread again, although its row stays in view.
  if (alert) Object.assign(alert, { viewed: 0, sort_updated_at: alert.sort_updated_at + 1 })
  push()
  await expect.poll(() => leaveFor(phone, unread)).not.toContain('new_follower')
})

test('posts that a group got while the app was in the background show on return', async ({ start, server }) => {
  const phone = start()
  for (const name of ['Friends', 'Couch Co-op']) await phone.press(name)
  await phone.see('No group content yet.')
  const post = async (text: string) => {
    const { token } = await signIn(server.url, 'cara')
    const body = new FormData()
    body.append('text', text)
    await fetch(`${server.url}/api/groups/couch-co-op/media`, {
      method: 'POST',
      body,
      headers: { 'tolva-token': token },
    })
  }
  for (const text of ['Who’s there?', 'Nobody?']) {
    await post(text)
    await phone.returnAfter(180_000)
    await phone.see(text)
  }
})

test('a comment that was written while the phone was locked shows on return', async ({ start, server }) => {
  const phone = start()
  await phone.press('Comments: 10')
  await phone.see('nova_k')
  await (await askAs(server.url, 'ben'))('POST', '/comments/user-media/post-1', { comment: 'Eight, if you ask me' })
  await phone.returnAfter(180_000)
  await phone.see('Eight, if you ask me')
})

test('open comments show that they reload, even if there are none yet', async ({ start, server, platform }) => {
  test.skip(platform === 'ios', 'there the indicator would shift the thread')
  const phone = start()
  await phone.see('Comments: 10')
  comments(server.world()).clear()
  await phone.press('Comments: 10')
  await phone.see('Be the first to comment!')
  await localServer(server.url).fail({ method: 'GET', path: '/comments/*', delayMs: 3000 })
  await phone.returnAfter(60_000)
  const views = () => phone.screen.views().flatMap(under)
  await expect.poll(() => views().some(({ props }) => props.refreshing), { intervals: [100] }).toBe(true)
})

/** Whether a list's loader shows before the returned function is called. */
const watchLoaders = ({ screen }: Device) => {
  let isShown = false
  screen.onDraw(() => {
    isShown ||= screen
      .views()
      .flatMap(under)
      .some(({ props }) => props.refreshing)
  })
  return () => isShown
}

test('on iPhones, alerts and a lobby’s members stay in place while they reload', async ({
  start,
  server,
  platform,
}) => {
  test.skip(platform !== 'ios', 'elsewhere the loader covers them')
  await gather(server.url, 'ana', 'ben')
  const slow = { method: 'GET', delayMs: 1500, times: 9 }
  const phone = start()
  await phone.press('Alerts, 12')
  await phone.see('Mark all as read (12)')
  const hasShown = watchLoaders(phone)
  await localServer(server.url).fail({ ...slow, path: '/user-notifications' })
  await phone.returnAfter(60_000)
  await wait(2000)
  expect(hasShown()).toBe(false)

  await phone.press('Back')
  await localServer(server.url).fail({ ...slow, path: '/lobby' })
  await phone.press('View Lobby')
  await wait(2000)
  expect(hasShown()).toBe(false)
})

test('a community’s settings show a colleague’s changes on return', async ({ start, server }) => {
  const phone = start({ link: 'com.tolva://open?linkType=community&communityId=healers-union' })
  await phone.press('Community Settings')
  await phone.see('Members')
  await (await askAs(server.url, 'ana'))('POST', '/communities/healers-union/deactivate')
  await phone.returnAfter(180_000)
  await phone.see('Reactivate Community')
})

test('a sheet that is open makes way for what another app shares', async ({ start }) => {
  const phone = start()
  await phone.press('Ranked until we drop')
  await phone.see('Join Lobby')
  phone.share('https://www.youtube.com/watch?v=dQw4w9WgXcQ')
  await phone.press('Allow Comments')
})

test('the lobby doesn’t reopen over a link that another app shares during an endorsement', async ({
  start,
  server,
}) => {
  await gather(server.url, 'ana', 'ben', 'rowan')
  const phone = start({ pressed: { data: { notification_type: 'lobby_join' } } })
  await follow(phone, ['rowan', 'Endorse'])
  await phone.see('Good Teacher')
  phone.share('https://www.youtube.com/watch?v=dQw4w9WgXcQ')
  await phone.press('Allow Comments')
})

test('a notification leads from an endorsement back to the lobby', async ({ start, server }) => {
  await gather(server.url, 'ana', 'ben', 'rowan')
  const data = { notification_type: 'lobby_join' }
  const phone = start({ pressed: { data } })
  await follow(phone, ['rowan', 'Endorse'])
  await phone.see('Good Teacher')
  phone.emit('rnfb_messaging_notification_opened', { data })
  await phone.press('Lobby Settings')
})

test('the phone registers for push messages even if the push service fails at first', async ({ start, server }) => {
  const phone = start()
  phone.failPushService(2)
  await phone.see('Good to see you, Ana!')
  const sent = async () => (await localServer(server.url).requests()).filter(({ path }) => path === '/users-fcm-token')
  await expect.poll(async () => (await sent()).map(({ body }) => body)).toMatchObject([{ fcm_token: 'this-phone' }])
})

test('a Riot sign-in counts even if Android killed the app in the meantime', async ({ start, storage, platform }) => {
  test.skip(platform !== 'android', 'iPhones show its page in the app')
  const phone = start()
  phone.staySigningOn()
  for (const name of ['Friends', 'Settings', 'Games', 'League of Legends']) await phone.press(name)
  const state = () => JSON.parse(String(storage.values.root)).gameVerificationStore?.signOnState
  await expect.poll(state).toBeTruthy()
  const account = Buffer.from('Larkspur#EUW').toString('base64url')
  await start({ link: `com.tolva://tolva/oauth?access_token=${account}&state=${state()}` }).see(
    'Successfully Connected',
  )
})

test('a YouTube clip can be reloaded after the system killed its web view', async ({ start, platform }) => {
  const phone = start()
  await phone.press('Friends')
  await phone.press('coldbrew')
  await phone.press('Play')
  const page = await phone.see('YouTube')
  phone.screen.send(page, platform === 'ios' ? 'topContentProcessDidTerminate' : 'topRenderProcessGone')
  await phone.press('Try again')
  await phone.see('YouTube')
})

/** Publishes an update and waits until the app installs it on a return. */
async function update({ emit, updates }: Device) {
  updates.publish()
  // Repeated, since the app doesn't restart while it is still sending something, as on a slow machine.
  await expect(async () => {
    for (const app_state of ['background', 'active']) emit('appStateDidChange', { app_state })
    await expect.poll(updates.installed, { timeout: 2000 }).toBe(1)
  }).toPass()
}

test('after an update the link that had started the app isn’t followed again', async ({ start, server }) => {
  const phone = start({ link: 'com.tolva://open?linkType=community&communityId=healers-union' })
  await phone.press('Back')
  await phone.see('Good to see you, Ana!')
  await update(phone)
  await start({ memory: phone.memory }).see('Good to see you, Ana!')
  await wait(2000)
  const followed = (await localServer(server.url).requests()).filter(({ body }) =>
    JSON.stringify(body)?.includes('linkType'),
  )
  expect(followed).toHaveLength(1)
})

for (const isOwn of [false, true])
  test(`after an update the last notification, shown by the ${isOwn ? 'open app' : 'system'}, doesn’t open again`, async ({
    start,
  }) => {
    const phone = start()
    await phone.see('Good to see you, Ana!')
    if (isOwn)
      phone.emit('app.notifee.notification-event', {
        type: 1,
        detail: { notification: { id: '1', data: chat }, pressAction: { id: 'default' } },
      })
    else phone.emit('rnfb_messaging_notification_opened', { data: chat })
    await phone.see('Message ben')
    await phone.goBack()
    await update(phone)
    const next = start({ memory: phone.memory })
    await next.see('Good to see you, Ana!')
    await wait(2000)
    expect(next.isOpen('DM.Screen')).toBe(false)
  })

test('a new Android activity doesn’t open the last notification again', async ({ start, platform }) => {
  test.skip(platform !== 'android', 'only Android has activities')
  const phone = start()
  await phone.see('Good to see you, Ana!')
  phone.emit('rnfb_messaging_notification_opened', { data: chat })
  await phone.see('Message ben')
  await phone.goBack()
  phone.close()
  phone.open('main')
  await phone.see('Good to see you, Ana!')
  await wait(2000)
  expect(phone.isOpen('DM.Screen')).toBe(false)
})

test('on return the events show changes from another device, and after a day the right times', async ({
  start,
  server,
}) => {
  const DAY = 24 * 60 * 60_000
  const event = events(server.world()).get('event-autumn-invitational') as StoredEvent
  event.start_timestamp = Date.now() + 2.5 * DAY
  const phone = start()
  await phone.press('Events')
  await phone.see('Save Event: Spring Cup')
  await (await askAs(server.url, 'ana'))('POST', '/events/event-spring-cup/save')
  await phone.returnAfter(60_000)
  await phone.see('Unsave Event: Spring Cup')

  await phone.see('Starts in 2 Days')
  await phone.returnAfter(DAY, { isLocked: true })
  await phone.see('Starts in 1 Day')
})
