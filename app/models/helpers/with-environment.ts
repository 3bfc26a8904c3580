import { getEnv, type IStateTreeNode } from 'mobx-state-tree'
import type { Environment } from '../environment'

/**
 * Adds `environment`, for requests: `self.environment.api`. It never changes, so it isn't a view, which would cost an
 * observable in each of thousands of records.
 */
export const withEnvironment = (self: IStateTreeNode) => {
  Object.defineProperty(self, 'environment', { configurable: true, get: () => getEnv(self) })
  return {} as { views: { readonly environment: Environment } }
}
