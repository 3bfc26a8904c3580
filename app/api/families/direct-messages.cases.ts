import type { Cases } from '../testing/cases'
import type { directMessages } from './direct-messages'

const photo = 'data:image/png;base64,AA=='

export const directMessagesCases: Cases<typeof directMessages> = {
  createDMContext: [
    {
      args: [['a', 'b']],
      asks: 'POST /dm-contexts',
      sends: { userIds: ['a', 'b'], is_admin_support: false },
      gives: 'dmContext',
    },
    {
      args: [['a'], { is_admin_support: true }],
      asks: 'POST /dm-contexts',
      sends: { userIds: ['a'], is_admin_support: true },
      gives: 'dmContext',
    },
  ],
  getDMContext: {
    args: ['dmContextId'],
    asks: 'GET /dm-contexts/dmContextId',
    reply: { id: 'c', users: [{ id: 'a', username: 'A' }, { username: 'B' }] },
    gives: { dmContext: { id: 'c', users: [{ user_id: 'a', username: 'A' }] } },
  },
  getAllDMContexts: [
    {
      asks: 'GET /dm-contexts',
      reply: [{ id: 'c', users: [{ id: 'a' }] }],
      gives: { dmContexts: [{ id: 'c', users: [{ user_id: 'a' }] }] },
    },
    { args: [{ pending: true }], asks: 'GET /dm-contexts/pending', reply: [], gives: { dmContexts: [] } },
  ],
  acceptPendingDM: { args: ['dmContextId'], asks: 'POST /dm-contexts/dmContextId/accept' },
  declinePendingDM: { args: ['dmContextId'], asks: 'POST /dm-contexts/dmContextId/decline' },
  getUsersForDMContext: { args: ['dmContextId'], asks: 'GET /dm-contexts/dmContextId/users', gives: 'users' },
  joinDM: {
    args: ['dmContextId'],
    asks: 'POST /dm-contexts/dmContextId/join-dm',
    reply: { dbPaths: {}, id: 1 },
    gives: { dbPaths: {} },
  },
  sendDM: { args: ['dmContextId', 'text'], asks: 'POST /dm-contexts/dmContextId/dm', sends: { text: 'text' } },
  sendDMSharedPost: {
    args: ['dmContextId', 'text', 'mediaId'],
    asks: 'POST /dm-contexts/dmContextId/dm/shared-post',
    sends: { text: 'text', shared_user_media_id: 'mediaId' },
  },
  sendDMSharedEvent: {
    args: ['dmContextId', 'text', 'eventId'],
    asks: 'POST /dm-contexts/dmContextId/dm/event-share',
    sends: { text: 'text', event_id: 'eventId' },
  },
  sendDMSharedMatchDetails: {
    args: ['dmContextId', 'text', { user_id: 'u', game_id: 'g', match_stats_id: 'm' }],
    asks: 'POST /dm-contexts/dmContextId/dm/match-details',
    sends: { text: 'text', user_id: 'u', game_id: 'g', match_stats_id: 'm' },
  },
  sendDMMedia: [
    {
      args: ['dmContextId', { uri: photo, type: 'video/mp4', width: 4, height: 3 }, ''],
      asks: 'POST /dm-contexts/dmContextId/dm/media',
      form: { text: '', file: 'video/mp4', width: '4', height: '3' },
    },
    {
      args: ['dmContextId', { uri: photo, type: 'image/heic', width: 0 }, 'text'],
      asks: 'POST /dm-contexts/dmContextId/dm/media',
      form: { text: 'text', file: 'image/jpeg' },
    },
  ],
  deleteDM: { args: ['dmId'], asks: 'DELETE /dm/dmId' },
  getDMContextUnreadCount: {
    args: ['dmContextId'],
    asks: 'GET /dm-contexts/dmContextId/dms/unread/count',
    reply: { count: 2, latestViewedDMId: 'd', id: 1 },
    gives: { count: 2, latestViewedDMId: 'd' },
  },
  getAllDMUnreadCount: {
    args: [{ excludeContextTypes: ['lobbies', 'groups'] }],
    asks: 'GET /dm-contexts/unread/count?excludeContextTypes=lobbies,groups',
    gives: 'data',
  },
  getDMsByID: {
    args: ['dmContextId', ['a', 'b']],
    asks: 'GET /dm-contexts/dmContextId/dms?dm_ids=a,b',
    reply: { dms: [], pagination: {}, id: 1 },
    gives: { dms: [], pagination: {} },
  },
  getLobbyDmContext: {
    args: ['lobbyId'],
    asks: 'GET /lobby/lobbyId/dm-context',
    reply: { id: 'c', name: 'n' },
    gives: { dmContextId: 'c' },
  },
  getEventTeamDMContextId: {
    args: ['teamId'],
    asks: 'GET /event-teams/teamId/dm-context',
    reply: { id: 'c', name: 'n' },
    gives: { dmContextId: 'c' },
  },
}
