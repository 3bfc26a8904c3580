import { type Instance, types } from 'mobx-state-tree'
import { safeServerDate } from '../helpers/fields'

export const UserBadgeModel = types.model('UserBadge', {
  id: types.identifier,
  display_name: types.string,
  description: types.string,
  short_description: types.maybeNull(types.string),
  img_url: types.string,
  updated_at: safeServerDate(),
  created_at: safeServerDate(),
  /** Null when the badge isn't displayed. */
  order_index: types.maybeNull(types.number),
  added_on: types.string,
  earned_count: types.number,
})

export interface UserBadge extends Instance<typeof UserBadgeModel> {}
