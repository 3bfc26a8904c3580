import { getRoot, type IStateTreeNode } from 'mobx-state-tree'
import type { RootStore } from '../root-store/root-store'

/**
 * Adds `rootStore`, for access to other stores.
 * Views and actions that use it need an explicit return type, or the stores' types become circular.
 */
export const withRootStore = (self: IStateTreeNode) => ({
  views: {
    get rootStore(): RootStore {
      return getRoot<RootStore>(self)
    },
  },
})
