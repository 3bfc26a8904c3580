import { getRoot, type IStateTreeNode } from 'mobx-state-tree'
import type { RootStore } from '../root-store/root-store'

/**
 * Adds `rootStore`, through which stores reach each other.
 * Views and actions that touch it state their return type, or the types of the stores go in circles.
 */
export const withRootStore = (self: IStateTreeNode) => ({
  views: {
    get rootStore(): RootStore {
      return getRoot<RootStore>(self)
    },
  },
})
