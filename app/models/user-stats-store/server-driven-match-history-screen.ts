import { types } from 'mobx-state-tree'

export const ServerDrivenMatchHistoryScreenModel = types.model('ServerDrivenMatchHistoryScreen', {
  game_id: types.string,
  user_id: types.string,
})
