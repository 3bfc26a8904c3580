import { getEnv, type IStateTreeNode } from 'mobx-state-tree'
import type { Environment } from '../environment'

/**
 * Adds `environment`, for requests: `self.environment.api`. It never changes, so it is no view: each of thousands of
 * records would make an observable for it.
 */
export const withEnvironment = (self: IStateTreeNode) => {
  Object.defineProperty(self, 'environment', { configurable: true, get: () => getEnv(self) })
  return {} as { views: { readonly environment: Environment } }
}
