import { form, friends, picture, type Right, signedIn, unblocked } from './right'

/** Messages and calls. */
export const chats: Right[] = [
  ['GET /dm-contexts', friends, '"chat"'],
  ['GET /dm-contexts/pending', ['stranger'], 'chat-request'],
  ['GET /dm-contexts/unread/count', signedIn],
  ['GET /dm-contexts/chat', friends],
  ['GET /dm-contexts/lost-chat', []],
  ['GET /dm-contexts/chat/users', friends],
  ['GET /dm-contexts/chat/dms/unread/count', friends],
  ['GET /dm-contexts/chat/dms?dm_ids=chat-message', friends],
  ['GET /dm-contexts/lost-chat/dms?dm_ids=lost-chat-message', []],
  ['POST /dm-contexts/chat/join-dm', friends],

  ['POST /dm-contexts', unblocked.filter((role) => role !== 'owner'), { userIds: ['owner'] }],
  // A chat of several people can't include strangers, nor anyone whom a member has blocked.
  ['POST /dm-contexts', ['owner'], { userIds: ['owner', 'friend', 'other-friend'] }],
  ['POST /dm-contexts', [], { userIds: ['owner', 'blocked'] }],
  ['POST /dm-contexts/chat-request/accept', ['stranger']],
  ['POST /dm-contexts/chat-request/decline', ['stranger']],

  ['POST /dm-contexts/chat/dm', friends, { text: 'Hi' }],
  ['POST /dm-contexts/chat/dm', [], { text: 'Hi'.repeat(10_000) }],
  ['POST /dm-contexts/lost-chat/dm', [], { text: 'Hi' }],
  ['POST /dm-contexts/chat-request/dm', ['owner'], { text: 'Hi' }],
  ['POST /dm-contexts/chat-request/dm/media', [], form({ file: picture })],
  ['POST /dm-contexts/chat/dm/media', friends, form({ file: picture })],
  ['POST /dm-contexts/chat/dm/shared-post', friends, { shared_user_media_id: 'post' }],
  ['POST /dm-contexts/chat/dm/event-share', friends, { event_id: 'event' }],
  ['POST /dm-contexts/chat/dm/event-share', ['owner'], { event_id: 'draft' }],
  [
    'POST /dm-contexts/chat/dm/match-details',
    friends,
    { user_id: 'hermit', game_id: 'valorant-id', match_stats_id: 'match' },
  ],
  ['DELETE /dm/chat-message', ['owner']],
  ['POST /user-viewed-content/direct-message/chat-message', friends],

  ['GET /dm-contexts/chat/join-voice-token', friends],
  ['GET /dm-contexts/lost-chat/join-voice-token', []],
  ['GET /dm-contexts/chat/voice-users', friends],
]
