/** @jest-environment node */
import { listen } from '../testing/listen'
import { addPost } from '../world/posts'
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

test('users can’t accept a chat for the other side, nor send strangers pictures in posts', async () => {
  const world = setStage()
  const { text } = await ask(world, 'owner', 'POST /dm-contexts', { userIds: ['moderator'] })
  const chat = `/dm-contexts/${JSON.parse(text).id}`
  const status = async (who: string, path: string, given?: object) =>
    (await ask(world, who, `POST ${chat}${path}`, given)).status
  const { id: photo } = addPost(world, { user_id: 'moderator', type: 'image' })
  const share = (shared_user_media_id: string) => status('moderator', '/dm/shared-post', { shared_user_media_id })

  // The owner has only opened the chat: whoever writes first becomes the requester.
  expect([await status('moderator', '/accept'), await status('moderator', '/decline')]).toEqual([403, 403])
  expect([await share(photo), await share('post')]).toEqual([403, 200])
  expect([await status('owner', '/accept'), await share(photo)]).toEqual([200, 200])
})
