import { flow, type Instance, types } from 'mobx-state-tree'
import type { Flow } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const UserStoreModel = types
  .model({ id: types.maybe(types.string), token: types.maybeNull(types.string) })
  .volatile(() => ({
    /** Counts sign-outs, so that an answer can be told from one that came too late. */
    session: 0,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    checkUnauthorized: flow(function* (result: { kind: string }): Flow {
      if (result.kind === 'unauthorized') self.session++
    }),
  }))

export interface UserStore extends Instance<typeof UserStoreModel> {}
