import { form, friends, members, type Right, signedIn, unbanned, unblocked } from './right'

const text = { text: 'Hi', is_public: 'true' }
const comment = { comment: 'Hi' }
const link = (url: string) => ({
  comment: 'bank.example',
  text_entities: [{ type: 'link', range: { start: 0, end: 12 }, data: { url } }],
})

const mention = (data: object, end = 7) => ({
  comment: '@friend, hi',
  text_entities: [{ type: 'user', range: { start: 0, end }, data }],
})

const match = { user_id: 'hermit', game_id: 'valorant-id', match_stats_id: 'match' }

const forClub = ['owner'] as const

/** Posts, activities, comments and applause. */
export const posts: Right[] = [
  ['GET /home-feed', unblocked, '"id":"post"'],
  ['GET /home-feed-more', signedIn],
  ['POST /user-viewed-content/user-media/post', signedIn],

  ['GET /user-media/post', unblocked],
  ['GET /user-media/post-for-friends', friends],
  ['GET /user-media/club-post', unbanned],
  ['GET /user-media/shared-draft', ['owner'], '"draft"'],
  ['GET /user-media/closed-club-post', members],
  ['GET /user/owner/media', unblocked, 'SECRET'],
  ['GET /user/hermit/media', friends, 'SECRET'],
  ['GET /communities/closed-club/media', members, 'SECRET'],
  ['POST /user-media', signedIn, form(text)],
  ['POST /user-media', [], form({ text: 'Hi'.repeat(501) })],
  ['POST /user-media/youtube', signedIn, form({ url: 'https://youtu.be/dQw4w9WgXcQ' })],
  ['POST /user-media/twitch-clips', signedIn, form({ url: 'https://clips.twitch.tv/BraveSalmon' })],
  ['POST /user-media/event-share', unbanned, form({ event_id: 'event' })],
  ['POST /user-media/event-share', forClub, form({ event_id: 'draft' })],
  ['POST /communities/club/media', forClub, form(text)],
  ['POST /communities/club/media/youtube', forClub, form({ url: 'https://youtu.be/dQw4w9WgXcQ' })],
  ['POST /communities/club/media/twitch-clips', forClub, form({ url: 'https://clips.twitch.tv/BraveSalmon' })],
  ['POST /communities/club/media/event-share', forClub, form({ event_id: 'event' })],
  ['POST /communities/club/media/match-details', forClub, form(match)],
  ['POST /user-media/match-details', friends, form(match)],
  ['POST /user-media/url/validate', signedIn, { url: 'https://youtu.be/dQw4w9WgXcQ' }],
  ['PATCH /user-media/post', ['owner'], { text: 'Hi', text_entities: [], is_public: 1 }],
  // Banned former staff may delete what they wrote for the club, but not change it.
  ['PATCH /user-media/older-club-post', ['owner'], { text: 'Hi' }],
  ['POST /user-media/older-club-post/tags', ['owner'], { users: ['friend'] }],
  ['DELETE /user-media/older-club-post', ['owner', 'banned']],
  ['PATCH /comments/older-club-comment', ['owner'], comment],
  ['DELETE /comments/older-club-comment', ['owner', 'banned']],
  ['PATCH /user-media/approved-post', [], { text: 'Hi' }],
  ['PATCH /user-media/approved-post', ['banned'], { is_public: 0 }],
  ['DELETE /user-media/post', ['owner']],
  ['POST /user-media/post/tags', ['owner'], { users: ['friend'], games: [], communities: ['club'], events: ['event'] }],
  ['DELETE /user-media/post/user-tag', unblocked],
  ['POST /report-media/post', signedIn, { category: 'cheating' }],

  ['GET /user-activities/activity', unblocked],
  ['PATCH /user-activities/activity', ['owner'], { is_public: 0 }],
  ['DELETE /user-activities/activity', ['owner']],

  ['GET /comments/user-media/post', unblocked],
  ['GET /comments/user-comment/comment', unblocked],
  ['POST /comments/user-media/post', unblocked, comment],
  ['POST /comments/user-comment/comment', unblocked, comment],
  ['POST /comments/user-media/club-post', unbanned, comment],
  ['POST /comments/user-media/closed-club-post', members, comment],
  ['POST /comments/event/event', unbanned, comment],
  ['POST /comments/user-media/post', [], { comment: 'Hi'.repeat(10_000) }],
  ['POST /comments/user-media/post', unblocked, link('https://bank.example')],
  ['POST /comments/user-media/post', [], link('https://thief.example')],
  ['POST /comments/user-media/post', unblocked, mention({ user_id: 'friend' })],
  // A mention of a deleted user doesn't prevent the comment.
  ['POST /comments/user-media/post', unblocked, mention({ user_id: 'nobody' })],
  ['POST /comments/user-media/post', [], mention({})],
  ['POST /comments/user-media/post', [], mention({ user_id: 'friend' }, 0)],
  ['PATCH /comments/comment', ['owner'], comment],
  ['DELETE /comments/comment', ['owner']],
  ['POST /report-comment/comment', signedIn, { category: 'cheating' }],

  ['GET /applause/user-media/post', unblocked],
  ['POST /applause/user-media/post', unblocked, { applause: 1 }],
  ['POST /applause/user-comment/comment', unblocked, { applause: 1 }],
  ['POST /applause/user-media/club-post', unbanned, { applause: 1 }],
  ['POST /applause/event/event', unbanned, { applause: 1 }],
  ['DELETE /applause/user-media/post', unblocked],
]
