import type {
  LFGEventRecord,
  LFGPreferenceChoices,
  MemberPreferences,
  UnlockLFGProgressRecord,
} from 'app/api/records/lfg'
import type { Http } from '../http'
import { path } from '../path'

const readEvent = (lfgEvent: LFGEventRecord) => ({ lfgEvent })

export const lookingForGroup = ({ get, post, remove }: Http) => ({
  /** "conflict" when a search is already running. */
  createLFGEvent: (gameId: string, platformId: string, gamePreferences: LFGPreferenceChoices) =>
    post(
      '/looking-for-group-event',
      { game_id: gameId, platform_id: platformId, game_preferences: gamePreferences },
      readEvent,
    ),
  getPendingLFGEventForUser: () => get('/looking-for-group-event', readEvent),
  getLFGEvent: (lfgEventId: string) => get(path`/looking-for-group-event/${lfgEventId}`, readEvent),
  acceptLFGEvent: (lfgEventId: string) => post(path`/looking-for-group-event/${lfgEventId}/accept`),
  deleteLFGEvent: (lfgEventId: string) => remove(path`/looking-for-group-event/${lfgEventId}`),
  saveMemberGamePreferences: (lfgEventId: string, choices: MemberPreferences) =>
    post(path`/looking-for-group-event/${lfgEventId}/roles`, choices),
  getUnlockLFGProgress: () =>
    get('/looking-for-group-event/unlock-progress', (data: UnlockLFGProgressRecord) => ({ data })),
})
