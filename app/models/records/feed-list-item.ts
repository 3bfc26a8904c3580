import { types } from 'mobx-state-tree'
import { UserActivityModel } from './user-activity'
import { UserMediaModel } from './user-media'

/** An entry of a feed that mixes posts and activities. Only posts have a `text`, which may be null. */
export const FeedListItemModel = types.union(
  { dispatcher: (snapshot: object) => ('text' in snapshot ? UserMediaModel : UserActivityModel) },
  UserMediaModel,
  UserActivityModel,
)
