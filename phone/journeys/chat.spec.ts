import { readFileSync } from 'node:fs'
import { expect } from '@playwright/test'
import { blankVideoNotes } from 'app/utils/video-notes'
import { wait } from 'app/utils/wait'
import { localServer } from 'server/local/client'
import { type Conversation, conversations } from 'server/world/conversations'
import { unreadOf } from 'server/world/messages'
import { askAs } from '../../e2e/gather'
import { follow } from '../user/places'
import { isScrollView, under } from '../views/view'
import { chat, test } from './fixtures'

test('a message shows while it is being sent, and can be sent again if it fails', async ({ start, server }) => {
  const phone = start({ pressed: { data: chat } })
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

test('a short chat doesn’t keep requesting older messages', async ({ start }) => {
  const phone = start({ pressed: { data: { ...chat, object_id: 'chat-team' } } })
  await phone.see('rowan') // the fixture then checks that the phone rests
})

for (const [kind, id, last] of [
  ['an open chat', 'chat-ana-ben', 'see you at seven 👋'],
  ['an open chat too short to scroll', 'chat-sunday-squad', 'let the cat play, it can’t be worse'],
] as const)
  test(`a message in ${kind} is marked as read, but not in the background`, async ({ start, server }) => {
    const phone = start({ pressed: { data: { ...chat, object_id: id } } })
    await phone.see(last)
    const ben = await askAs(server.url, 'ben')
    await ben('POST', `/dm-contexts/${id}/dm`, { text: 'Anybody here?' })
    await phone.see('Anybody here?')
    const unread = () => unreadOf(conversations(server.world()).get(id) as Conversation, 'user-ana')
    await expect.poll(unread).toEqual([])

    // During a call, the app keeps running in the background.
    phone.emit('appStateDidChange', { app_state: 'background' })
    await ben('POST', `/dm-contexts/${id}/dm`, { text: 'Anybody at all?' })
    await phone.see('Anybody at all?')
    await wait(1000)
    expect(unread()).toHaveLength(1)
    phone.emit('appStateDidChange', { app_state: 'active' })
    await expect.poll(unread).toEqual([])
  })

test('a message scrolled into view as the app goes to the background is read on return', async ({ start, server }) => {
  const phone = start({ pressed: { data: chat } })
  await phone.see('see you at seven 👋')
  const scrollTo = async (offset: number) => {
    const lists = phone.screen.views().flatMap(under).filter(isScrollView)
    for (const list of lists) if (list.props.maintainVisibleContentPosition) phone.screen.scroll(list, 0, offset)
    await wait(1000)
  }
  await scrollTo(600)
  await (await askAs(server.url, 'ben'))('POST', `/dm-contexts/${chat.object_id}/dm`, { text: 'Anybody here?' })
  await wait(1000)
  const unread = () => unreadOf(conversations(server.world()).get(chat.object_id) as Conversation, 'user-ana')
  phone.emit('appStateDidChange', { app_state: 'background' })
  await scrollTo(5)
  expect(unread()).toHaveLength(1)
  phone.emit('appStateDidChange', { app_state: 'active' })
  await expect.poll(unread).toEqual([])
})

test('a picture is sent as a JPEG, with several lines of text', { tag: '@small' }, async ({ start, server }) => {
  const phone = start({ pressed: { data: chat } })
  await phone.press('Add a photo or video')
  await phone.press('Gallery')
  await phone.type('Message ben', 'Look:\nthe castle,\nfrom the hill,\nlast night')
  await phone.press('Send')
  const sent = async () => JSON.stringify(await localServer(server.url).requests())
  await expect.poll(sent).toContain('image/jpeg')
})

test('a clip is sent as it was filmed, but without its location', async ({ start, server }) => {
  const phone = start({ pressed: { data: chat } })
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

test('a message waits for a clip that an iPhone is still fetching, unless that is cancelled', async ({
  start,
  platform,
}) => {
  test.skip(platform !== 'ios', 'Android fetches it before the picker closes')
  const phone = start({ pressed: { data: chat } })
  let arrive = () => {}
  phone.photos.isReady = new Promise((resolve) => {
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

test('a group that is found while an iPhone fetches a clip can be accepted', async ({ start, server, platform }) => {
  test.skip(platform !== 'ios', 'as above')
  const local = localServer(server.url)
  await local.matchmaking({ aloneMs: 1e9 })
  const phone = start()
  await follow(phone, ['Find Players', 'Call of Duty', 'Find Players'])
  await phone.drag('Looking For Group', [0, 500])
  phone.emit('rnfb_messaging_notification_opened', { data: chat })
  phone.photos.isReady = new Promise(() => {})
  await follow(phone, ['Add a photo or video', 'Gallery'])
  await phone.see('Cancel')
  await local.matchmaking({ aloneMs: 0 })
  await follow(phone, ['Accept', 'Add In-Game'])
})
