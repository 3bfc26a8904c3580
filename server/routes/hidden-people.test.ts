/** @jest-environment node */
import { type RunningServer, startServer } from '../app'
import { signIn as signInTo } from '../testing/sign-in'

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
})
afterAll(() => server.stop())

const signIn = (username: string) => signInTo(server.url, username)

test('content hidden from a user appears in none of their feeds, threads or chats', async () => {
  const [ana, ben, cara] = [await signIn('ana'), await signIn('ben'), await signIn('cara')]
  const form = new FormData()
  for (const [name, value] of Object.entries({ text: 'SECRET post', is_public: 'true' })) form.append(name, value)
  const post = await ana('POST /user-media', form)
  // A club that hasn't approved the tag doesn't show the post.
  await ana(`POST /user-media/${post.id}/tags`, { communities: ['aerial-academy'] })
  const thread = await cara('POST /comments/event/event-long-run', { comment: 'Who comes?' })
  await ana(`POST /comments/user-comment/${thread.id}`, { comment: 'SECRET reply' })
  const chat = await cara('POST /dm-contexts', { userIds: ['user-ben'] })
  const shared = { text: 'Look', shared_user_media_id: post.id }
  const message = await cara(`POST /dm-contexts/${chat.id}/dm/shared-post`, shared)

  const places = [
    '/home-feed',
    '/users/user-ana/activity-feed',
    `/dm-contexts/${chat.id}/dms?dm_ids=${message.id}`,
    '/events/event-long-run',
    '/comments/event/event-long-run',
  ]
  const findSecrets = async () => {
    const answers = await Promise.all(places.map((path) => ben(`GET ${path}`)))
    return places.filter((_, at) => JSON.stringify(answers[at]).includes('SECRET'))
  }
  expect(await findSecrets()).toEqual(places)

  await ana('DELETE /friends/user-ben')
  await ana('PATCH /user-settings/user-privacy', { settings: { 'user-profile-private': true } })
  expect(await findSecrets()).toEqual(places.slice(3)) // events are public places

  await ana('POST /user/user-ben/block')
  expect(await findSecrets()).toEqual([])
})
