import { friends, type Right, signedIn, unblocked } from './right'

const alone = ['moderator', 'stranger', 'banned', 'blocked'] as const
const search = { game_id: 'valorant-id', game_preferences: { matchTypes: ['any'] } }

const unkicked = unblocked.filter((role) => role !== 'banned')

/**
 * Lobbies, and searching for others to play with. `friend` is in the owner's lobby, `moderator` wants to, and `banned`
 * was removed from it.
 */
export const lobbies: Right[] = [
  ['GET /lobby', friends],
  ['GET /lobby/games', friends],
  ['GET /lobby/match-history', signedIn],
  ['GET /lobby/lobby/dm-context', friends],
  ['POST /lobby', signedIn],
  ['POST /lobby/leave', friends],
  ['PATCH /lobby/lobby', ['owner'], { name: 'Ours', is_private: true, request_to_join: true }],
  ['POST /lobby/lobby/join', unkicked],
  ['POST /lobby/lobby/join-request', unkicked],
  ['POST /lobby-users/friend/kick', ['owner']],

  ['GET /lobby-request-sent', ['owner'], 'stranger'],
  ['POST /lobby-request', friends, { userIds: ['stranger'] }],
  ['POST /lobby-request/invite/accept', ['stranger']],
  ['POST /lobby-request/invite/decline', ['stranger']],
  ['DELETE /lobby-request/invite', ['owner']],
  ['POST /lobby-request/wish/accept', ['owner']],

  ['GET /looking-for-group-event/unlock-progress', signedIn],
  ['GET /looking-for-group-event', ['owner']],
  ['GET /looking-for-group-event/accept-pending', ['owner']],
  ['POST /looking-for-group-event', alone, search],
  ['POST /looking-for-group-event/pending-role/roles', ['owner'], { roles: ['duelist'], maps: [] }],
  ['POST /looking-for-group-event/accept-pending/accept', ['owner']],
  ['DELETE /looking-for-group-event/accept-pending', ['owner']],
]
