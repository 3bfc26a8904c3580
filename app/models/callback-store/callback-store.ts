import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

/** One-time flags by which a screen or a pressed notification triggers something on another screen. */
export const CallbackStoreModel = types
  .model('CallbackStore', { callbacks: types.map(types.boolean) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    checkCallback: (name: string) => self.callbacks.get(name) ?? false,
  }))
  .actions((self) => ({
    setCallback(name: string) {
      self.callbacks.set(name, true)
    },
    clearCallback(name: string) {
      self.callbacks.delete(name)
    },
    clearUserData: () => self.callbacks.clear(),
  }))

export interface CallbackStore extends Instance<typeof CallbackStoreModel> {}
