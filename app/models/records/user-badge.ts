import { type Instance, types } from 'mobx-state-tree'
import { filledNumber, filledString, safeServerDate } from '../helpers/fields'

export const UserBadgeModel = types.model('UserBadge', {
  id: types.identifier,
  display_name: types.string,
  description: filledString(),
  short_description: types.maybeNull(types.string),
  img_url: filledString(),
  updated_at: safeServerDate(),
  created_at: safeServerDate(),
  /** Null when the badge isn't displayed. */
  order_index: types.maybeNull(types.number),
  added_on: filledString(),
  earned_count: filledNumber(),
})

export interface UserBadge extends Instance<typeof UserBadgeModel> {}
