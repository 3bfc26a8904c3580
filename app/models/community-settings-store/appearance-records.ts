import { type Instance, types } from 'mobx-state-tree'

const text = types.maybeNull(types.string)

export const TwitchChannelModel = types.model('TwitchChannel', {
  id: types.string,
  channel_name: types.string,
  user_id: text,
  username: text,
  profilePicUrl: text,
})

/** A member in one group of the spotlight. */
export const SpotlightUserModel = types.model('SpotlightUser', {
  id: types.string,
  user_id: types.string,
  /** What they are known for. */
  title: types.string,
  spotlight_group: types.string,
  order_index: types.number,
  user: types.model({ username: types.string }),
})
export interface SpotlightUser extends Instance<typeof SpotlightUserModel> {}
