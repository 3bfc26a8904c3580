/** @jest-environment node */
import type { UserMediaRecord } from 'app/api/records/posts'
import { type RunningServer, startServer } from '../app'
import { measure } from '../pictures/measure'
import { blankPicture } from '../testing/photo-with-place'
import { signIn as signInTo } from '../testing/sign-in'

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
})
afterAll(() => server.stop())

const signIn = (username: string) => signInTo(server.url, username)

const form = (fields: Record<string, string | Blob>) => {
  const data = new FormData()
  for (const [name, value] of Object.entries({ is_public: 'true', ...fields })) data.append(name, value)
  return data
}

test.each(['jpeg', 'png'] as const)(
  'a %s is stored unchanged, measured, and resized for a smaller width',
  async (type) => {
    const ana = await signIn('ana')
    const photo = await blankPicture(400, 200).toFormat(type).toBuffer()
    const file = new Blob([new Uint8Array(photo)])
    const post: UserMediaRecord = await ana('POST /user-media', form({ text: '', file }))
    expect(post).toMatchObject({ type: 'image', text: null, width_original: 400, height_original: 200 })

    const load = async (query = '', headers = {}) => {
      const answer = await fetch(post.media_url + query, { headers })
      return Buffer.from(await answer.arrayBuffer())
    }
    expect((await load()).equals(photo)).toBe(true)
    expect(await measure(new Blob([await load('?width=100')]))).toEqual({ width: 160, height: 80 })
    expect((await load('', { range: 'bytes=2-5' })).equals(photo.subarray(2, 6))).toBe(true)
  },
)

test('only its author and those who post for its community may change a post', async () => {
  const [ana, ben, rowan] = [await signIn('ana'), await signIn('ben'), await signIn('rowan')]
  const forClub = await ana('POST /communities/night-owls/media', form({ text: 'Tonight' }))
  const own = await ana('POST /user-media', form({ text: 'Mine' }))
  const change = async (ask: typeof ana, id: string) => (await ask(`PATCH /user-media/${id}`, { text: 'Now' })).status

  expect(await Promise.all([ana, ben, rowan].map((ask) => change(ask, forClub.id)))).toEqual([200, 403, 200])
  expect(await Promise.all([ana, ben, rowan].map((ask) => change(ask, own.id)))).toEqual([200, 403, 403])
  expect((await ben('POST /communities/night-owls/media', form({ text: 'Me too' })))?.status).toBe(403)
})

test('a member’s community tag needs approval, again after each edit; a rejection is final', async () => {
  const [ana, cara] = [await signIn('ana'), await signIn('cara')]
  const { id } = await ana('POST /user-media', form({ text: 'I can fly' }))
  const tag = () => ana(`POST /user-media/${id}/tags`, { communities: ['aerial-academy'], users: ['user-ben'] })
  const state = async () => (await ana(`GET /user-media/${id}`)).tags.communities[0].approvalSate
  const listed = async () => {
    const { media } = await cara('GET /communities/aerial-academy/media?limit=50')
    return media.some((post: UserMediaRecord) => post.id === id)
  }

  await tag()
  expect([await state(), await listed()]).toEqual(['pending', false])
  await cara(`POST /communities/aerial-academy/tagged-media/${id}/approve`)
  expect([await state(), await listed()]).toEqual(['approved', true])
  const { updated_at } = await ana(`GET /user-media/${id}`)
  await ana(`PATCH /user-media/${id}`, { text: 'Buy feathers' })
  // A moderator who still sees the old text can't approve the new one.
  expect(await cara(`POST /communities/aerial-academy/tagged-media/${id}/approve`, { updated_at })).toMatchObject({
    code: 'POST_CHANGED',
  })
  expect([await state(), await listed()]).toEqual(['pending', false])
  await cara(`POST /communities/aerial-academy/tagged-media/${id}/reject`, { penalty_type: 'notify-user' })
  await ana(`POST /user-media/${id}/tags`, { communities: [] })
  await tag()
  expect([await state(), await listed()]).toEqual(['rejected', false])
})

test('a tag added during a time-out is rejected with an error code; an earlier one stays', async () => {
  const [ana, cara] = [await signIn('ana'), await signIn('cara')]
  const communities = ['aerial-academy']
  const tag = async (id: string) => (await ana(`POST /user-media/${id}/tags`, { communities })).code
  const [before, after] = [
    await ana('POST /user-media', form({ text: 'Up' })),
    await ana('POST /user-media', form({ text: 'Down' })),
  ]
  await tag(before.id)
  await cara('POST /communities/aerial-academy/users/user-ana/timeouts')
  expect([await tag(before.id), await tag(after.id)]).toEqual([undefined, 'TIMED_OUT'])
})

test.each([
  ['https://www.youtube.com/watch?v=dQw4w9WgXcQ&t=1m5s', 200, 'youtube'],
  ['https://youtu.be/dQw4w9WgXcQ', 200, 'youtube'],
  ['https://clips.twitch.tv/BraveSalmon', 200, 'twitch-clip'],
  ['https://example.com/goal.mp4', 400, undefined],
  ['https://youtu.be/', 400, undefined],
  ['javascript:alert(1)//youtu.be/dQw4w9WgXcQ', 400, undefined],
  ['https://evil.example/?youtube.com/watch?v=dQw4w9WgXcQ', 400, undefined],
])('checking the link %s returns %s', async (url, status, type) => {
  const ana = await signIn('ana')
  expect(await ana('POST /user-media/url/validate', { url })).toMatchObject(type ? { status, type } : { status })
})
