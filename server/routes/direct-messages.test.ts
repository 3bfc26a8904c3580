/** @jest-environment node */
import { listen } from '../testing/listen'
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test.each([
  ['the chat is muted', 'POST /mute-notifications/direct-message-context/chat', undefined],
  ['its writer is muted', 'POST /mute-notifications/user/owner', undefined],
  ['everything is paused', 'PATCH /user-notifications-settings', { pause_all_timestamp: '2038-01-01 00:00:00' }],
])('a message comes silently while %s', async (_, request, given) => {
  const world = setStage()
  const heard = listen(world, 'friend')
  const write = () => ask(world, 'owner', 'POST /dm-contexts/chat/dm', { text: 'Hi' })
  await write()
  await ask(world, 'friend', request, given)
  await write()
  expect(heard.map(({ notification }) => notification?.body)).toEqual(['Hi', undefined])
})
