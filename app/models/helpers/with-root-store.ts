import { getRoot, type IStateTreeNode } from 'mobx-state-tree'
import type { RootStore } from '../root-store/root-store'

/**
 * Adds `rootStore`, for access to other stores; like `environment`, it is no view.
 * Views and actions that use it need an explicit return type, or the stores' types become circular.
 */
export const withRootStore = (self: IStateTreeNode) => {
  Object.defineProperty(self, 'rootStore', { configurable: true, get: () => getRoot(self) })
  return {} as { views: { readonly rootStore: RootStore } }
}
