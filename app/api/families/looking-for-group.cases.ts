import type { Cases } from '../testing/cases'
import type { lookingForGroup } from './looking-for-group'

export const lookingForGroupCases: Cases<typeof lookingForGroup> = {
  createLFGEvent: {
    args: ['gameId', 'platformId', 'gamePreferences'],
    asks: 'POST /looking-for-group-event',
    sends: { game_id: 'gameId', platform_id: 'platformId', game_preferences: 'gamePreferences' },
    gives: 'lfgEvent',
  },
  getPendingLFGEventForUser: { asks: 'GET /looking-for-group-event', gives: 'lfgEvent' },
  getLFGEvent: { args: ['lfgEventId'], asks: 'GET /looking-for-group-event/lfgEventId', gives: 'lfgEvent' },
  acceptLFGEvent: { args: ['lfgEventId'], asks: 'POST /looking-for-group-event/lfgEventId/accept' },
  deleteLFGEvent: { args: ['lfgEventId'], asks: 'DELETE /looking-for-group-event/lfgEventId' },
  saveMemberGamePreferences: {
    args: ['lfgEventId', { roles: ['a'], maps: ['b'] }],
    asks: 'POST /looking-for-group-event/lfgEventId/roles',
    sends: { roles: ['a'], maps: ['b'] },
  },
  getUnlockLFGProgress: { asks: 'GET /looking-for-group-event/unlock-progress', gives: 'data' },
}
