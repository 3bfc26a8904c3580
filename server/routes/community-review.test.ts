/** @jest-environment node */
import type { PosterRecord } from 'app/api/records/posts'
import { setTags } from '../world/post-tags'
import { addPost } from '../world/posts'
import { ask } from './rights/ask'
import { type Role, unbanned } from './rights/right'
import { setStage } from './rights/stage'

test('a private user’s post is visible to the audience of each community that has approved it', async () => {
  const world = setStage()
  const post = addPost(world, { id: 'quiet', user_id: 'hermit', text: 'QUIET', created_at: Date.now() + 90_000 })
  setTags(world, post, { communities: ['club', 'closed-club'] })
  /** The users who find the post, by place. */
  const readers = async () => {
    const places = {
      home: 'home-feed',
      link: 'user-media/quiet',
      profile: 'user/hermit/media',
      club: 'communities/club/media',
      closedClub: 'communities/closed-club/media',
    }
    const found: Record<string, Role[]> = {}
    for (const [place, path] of Object.entries(places)) {
      const answers = await Promise.all(unbanned.map((role) => ask(world, role, `GET /${path}`)))
      found[place] = unbanned.filter((_, at) => answers[at]?.text.includes('QUIET'))
    }
    return found
  }
  const approveIn = (id: string) => ask(world, 'moderator', `POST /communities/${id}/tagged-media/quiet/approve`, {})

  const profile: Role[] = ['owner', 'friend'] // the hermit's friends
  const asked: Role[] = [...profile, 'moderator']
  const members: Role[] = [...asked, 'blocked']
  expect(await readers()).toEqual({ home: asked, link: asked, profile, club: [], closedClub: [] })
  await approveIn('closed-club')
  expect(await readers()).toEqual({ home: members, link: members, profile, club: [], closedClub: members })
  await approveIn('club')
  const all: Role[] = ['owner', 'friend', 'moderator', 'stranger', 'blocked']
  expect(await readers()).toEqual({ home: all, link: all, profile, club: all, closedClub: members })
})

test('moderators can review posts of users who blocked them; a ban clears the pending ones', async () => {
  const world = setStage()
  const write = (id: string) =>
    setTags(world, addPost(world, { id, user_id: 'hermit', text: 'Look' }), { communities: ['club'] })
  for (const id of ['first', 'second', 'third']) write(id)
  await ask(world, 'hermit', 'POST /user/moderator/block')
  const waiting = async () => {
    const { text } = await ask(world, 'moderator', 'GET /communities/club/review-actions')
    const all: { id: string; poster?: PosterRecord }[] = JSON.parse(text)
    return all.flatMap(({ id, poster }) => (poster?.user_id === 'hermit' ? id : []))
  }
  const approve = async (id: string) =>
    (await ask(world, 'moderator', `POST /communities/club/tagged-media/${id}/approve`, {})).status

  expect((await waiting()).sort()).toEqual(['first', 'second', 'third'])
  expect([await approve('first'), (await waiting()).sort()]).toEqual([200, ['second', 'third']])
  await ask(world, 'owner', 'POST /communities/club/users/hermit/ban')
  expect([await waiting(), await approve('second')]).toEqual([[], 404])
})
