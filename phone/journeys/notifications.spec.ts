import { expect } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { localServer } from 'server/local/client'
import { askAs } from '../../e2e/gather'
import { settle } from '../user/places'
import { chat, penalty, test } from './fixtures'

test('pressing a notification starts the app on the page it leads to', async ({ start }) => {
  const data = { ...chat, user_notification_id: '1' }
  const phone = start({ pressed: { notification: { title: 'ben' }, data } })
  await phone.see('Message')
})

test('a notification about the open chat doesn’t open it a second time', async ({ start }) => {
  const phone = start({ pressed: { data: chat } })
  await phone.see('Message ben')
  await wait(1000) // else it counts as a double press
  phone.emit('rnfb_messaging_notification_opened', { data: chat })
  await wait(1000)
  await phone.goBack()
  await phone.see('Good to see you, Ana!')
})

test('a notification doesn’t reopen a chat that began on a profile', async ({ start, server }) => {
  const phone = start({ pressed: { data: { object_type: 'user', object_id: 'user-milo' } } })
  await phone.press('Message')
  await phone.type('Message milo', 'Hello')
  await phone.press('Send')
  const askAsMilo = await askAs(server.url, 'milo')
  const { id } = await askAsMilo('POST', '/dm-contexts', { userIds: ['user-ana'] }) // the same chat, whoever started it
  await askAsMilo('POST', `/dm-contexts/${id}/dm`, { text: 'Hi ana' })
  await phone.see('milo: Hi ana')
  phone.emit('rnfb_messaging_notification_opened', { data: { ...chat, object_id: id } })
  await wait(1000)
  await phone.goBack()
  await phone.see('Message')
})

test('a group found while the app is closed can be accepted from its notification', async ({
  start,
  server,
  platform,
}) => {
  const local = localServer(server.url)
  await local.matchmaking({ aloneMs: 1e9 })
  const searching = start()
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

test('Android 12 tells the server that notifications are on', async ({ start, server, platform }) => {
  test.skip(platform !== 'android', 'iPhones have a status of their own')
  start({ isAndroid12: true })
  const sent = async () => (await localServer(server.url).requests()).find(({ path }) => path === '/users-fcm-token')
  await expect
    .poll(async () => (await sent())?.body)
    .toMatchObject({
      permissions: { androidAuthStatus: 'granted', pushNotificationsEnabled: true, permissionsCheckFailed: false },
    })
})

test('push messages, links and maintenance reach the open app', async ({ start, server, platform }) => {
  const phone = start()
  await phone.see('Good to see you, Ana!')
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

for (const isOwn of [false, true])
  test(`a penalty’s notification, shown by the ${isOwn ? 'open app' : 'system'}, starts the app with an explanation`, async ({
    start,
  }) => {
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

test('a notification about a badge leads to all badges even if the first request is lost', async ({
  start,
  server,
}) => {
  const phone = start()
  await phone.see('Good to see you, Ana!')
  await localServer(server.url).fail({ method: 'GET', path: '/user-badges/*', status: 0, times: 2 }) // also for the profile below
  phone.emit('rnfb_messaging_notification_opened', { data: { notification_type: 'user_earned_badge' } })
  await phone.see('Manage')
  await phone.see('Full House')
})

test('a clip in full screen makes way for what a notification opens', async ({ start }) => {
  const phone = start()
  await phone.scrollTo('Full screen')
  await phone.press('Video controls', 60) // a playing clip shows its controls only after a press
  await phone.press('Full screen')
  await expect.poll(phone.isCovered).toBe(true)
  phone.emit('rnfb_messaging_notification_opened', { data: { notification_type: 'user_earned_badge' } })
  await expect.poll(phone.isCovered).toBe(false)
})
