import { expect } from '@playwright/test'
import { localServer } from 'server/local/client'
import { crowdId } from 'server/world/crowd'
import { gather } from '../../e2e/gather'
import { follow, settle } from '../user/places'
import { under, type View } from '../views/view'
import { test } from './fixtures'

test('two fingers zoom a profile picture', async ({ start }) => {
  const phone = start()
  await follow(phone, ['Profile', 'Edit', 'Change Photo'])
  await phone.see('Done')
  await phone.moveFingers([150, 420, 0, 0], [200, 420, 100, 0])
  await phone.press('Done')
  await expect.poll(() => phone.photos.chosen).toBeTruthy()
  const { originX = 0, width = 0 } = phone.photos.chosen ?? {}
  expect(width).toBeLessThan(400)
  expect(originX + width / 2).toBeLessThan(390) // the picture also follows the fingers
})

test('an alert can be swiped open, and shut again without leaving the page', async ({ start }) => {
  const phone = start()
  await phone.press('Alerts, 11')
  const alert = 'nova_k replied to your comment'
  const { tag } = await phone.see(alert)
  const left = () => phone.screen.boxes().get(tag)?.left ?? Number.NaN
  const shut = left()
  await phone.drag(alert, [-150, 0])
  await expect.poll(left).toBeLessThan(shut)
  await phone.drag(alert, [150, 0])
  await expect.poll(left).toBeCloseTo(shut)
})

for (const [list, steps, path] of [
  ['an event’s entry requirements', ['Join'], '*/requirements'],
  ['the games of a new lobby', ['Gather your friends'], '/games'],
  ['a lobby’s members', ['View Lobby'], '/lobby'],
] as const)
  test(`a failed pull on ${list} causes an alert`, async ({ start, server, platform }) => {
    test.skip(platform === 'android' && path === '/games', 'there it can’t be pulled')
    if (path === '/lobby') await gather(server.url, 'ana', 'ben')
    const event = 'com.tolva://open?linkType=communityEvent&eventId=event-duo-night'
    const phone = start(path === '*/requirements' ? { link: event } : {})
    await follow(phone, [...steps])
    await settle(phone)
    await localServer(server.url).fail({ method: 'GET', path, status: 500, times: 2 })
    const views = phone.screen.views().flatMap(under)
    phone.screen.send(views.findLast(({ props }) => props.refreshing === false) as View, 'topRefresh')
    await expect.poll(() => phone.dialogs.length).toBe(1)
  })

test('a member’s volume follows the finger in the lobby’s sheet', async ({ start, platform }) => {
  test.skip(platform === 'ios', 'iPhones keep such drags for the slider')
  const phone = start()
  await follow(phone, ['Ranked until we drop', 'Join Lobby', 'Join with Voice'])
  await phone.see('in voice chat')
  const sound = { muted: false, deafened: false, leaderMuted: false, leaderDeafened: false }
  phone.voice.join(8, crowdId('nova_k'), { action: 'audio_state', user_id: crowdId('nova_k'), ...sound })
  await phone.press('N nova_k in voice chat')
  await phone.drag('Volume', [-100, 20])
  const heard = () => phone.voice.calls.findLast(({ name }) => name === 'adjustUserPlaybackSignalVolume')?.params.volume
  await expect.poll(heard).toBeLessThan(50)
})

test('a minimised search for players opens even if the press moves a little, and doesn’t cover the tabs', async ({
  start,
  server,
}) => {
  await localServer(server.url).matchmaking({ aloneMs: 1e9 })
  const phone = start()
  await follow(phone, ['Find Players', 'Call of Duty', 'Find Players'])
  await phone.drag('Looking For Group', [0, 500])
  await phone.press('Back')
  await phone.press('Discover')
  await phone.drag('Looking For Group', [0, 5])
  await expect.poll(() => phone.isOpen('MinimizedLfg')).toBe(false)
})

test('on iPhones a swipe from the edge goes back within a tab', async ({ start, platform }) => {
  test.skip(platform !== 'ios', 'Android goes back by itself')
  const phone = start()
  await follow(phone, ['Events', 'VIEW ALL'])
  await phone.see('My Events')
  await phone.moveFingers([5, 500, 240, 5])
  await phone.see('VIEW ALL')
})

test('on iPhones a swipe from the edge opens the friends’ drawer if there is no page to go back to', async ({
  start,
  platform,
}) => {
  test.skip(platform !== 'ios', 'as above')
  const phone = start()
  await phone.press('Messages, 2')
  await phone.see('ben')
  await phone.moveFingers([5, 500, 240, 5])
  await phone.see('Close drawer')
})
