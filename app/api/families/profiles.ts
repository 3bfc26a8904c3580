import type { MutualGameRecord } from 'app/api/records/games'
import type { UserBadgeRecord, UserProfileRecord } from 'app/api/records/people'
import type { Http } from '../http'
import { path } from '../path'

export const profiles = ({ get, post, remove }: Http) => ({
  getUserProfile: (userId: string) =>
    get(path`/user-profile/${userId}`, (userProfile: UserProfileRecord) => ({ userProfile }), { expects: 'record' }),
  updateUserProfileAdditional: (profileFields: { about_text?: string; store_url?: string }) =>
    post('/user-profile', profileFields),

  /** Without an id, the signed-in user's own. */
  getUserBadges: (userId?: string) =>
    get(userId ? path`/user-badges/${userId}` : '/user-badges', (userBadges: UserBadgeRecord[]) => ({ userBadges })),
  updateUserBadgesOrder: (order: string[]) => post('/user-badges/order', { order }),

  getBlockedUsersList: () => get('/user-block', (blockedUsers: unknown[]) => ({ blockedUsers })),
  blockUser: (userId: string) => post(path`/user/${userId}/block`),
  unblockUser: (userId: string) => remove(path`/user/${userId}/block`),

  getMutualGamesForUser: (userId: string) =>
    get(path`/user-games/${userId}/mutual`, (games: MutualGameRecord[]) => ({ games })),
})
