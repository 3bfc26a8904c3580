import { getEnv, type IStateTreeNode } from 'mobx-state-tree'
import type { Environment } from '../environment'

/** Adds `environment`, for requests: `self.environment.api`. */
export const withEnvironment = (self: IStateTreeNode) => ({
  views: {
    get environment(): Environment {
      return getEnv<Environment>(self)
    },
  },
})
