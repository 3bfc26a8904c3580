import type { Cases } from '../testing/cases'
import type { profiles } from './profiles'

export const profilesCases: Cases<typeof profiles> = {
  getUserProfile: [
    { args: ['userId'], asks: 'GET /user-profile/userId', gives: 'userProfile' },
    { args: ['userId'], asks: 'GET /user-profile/userId', reply: null, gives: { kind: 'bad-data' } },
  ],
  updateUserProfileAdditional: {
    args: [{ about_text: 'a', store_url: '' }],
    asks: 'POST /user-profile',
    sends: { about_text: 'a', store_url: '' },
  },
  getUserBadges: [
    { args: ['userId'], asks: 'GET /user-badges/userId', gives: 'userBadges' },
    { args: [''], asks: 'GET /user-badges', gives: 'userBadges' },
  ],
  updateUserBadgesOrder: { args: [['b', 'a']], asks: 'POST /user-badges/order', sends: { order: ['b', 'a'] } },
  getBlockedUsersList: { asks: 'GET /user-block', gives: 'blockedUsers' },
  blockUser: { args: ['userId'], asks: 'POST /user/userId/block' },
  unblockUser: { args: ['userId'], asks: 'DELETE /user/userId/block' },
  getMutualGamesForUser: { args: ['userId'], asks: 'GET /user-games/userId/mutual', gives: 'games' },
}
