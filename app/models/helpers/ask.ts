import type { Api } from 'app/api/api'
import type { Result } from 'app/api/result'
import { type IStateTreeNode, isAlive } from 'mobx-state-tree'
import type { Environment } from '../environment'
import type { RootStore } from '../root-store/root-store'

interface Store extends IStateTreeNode {
  environment: Environment
  rootStore: RootStore
}

/** The return type of a store's flow: `load: flow(function* (): Flow<boolean> { … })`. */
// biome-ignore lint/suspicious/noExplicitAny: what a flow is handed back is typed where it waits
export type Flow<T = void> = Generator<PromiseLike<any>, T, any>

/** The user has signed out since the request, or the screen is closed: the answer must not change any store. */
export interface Stale {
  kind: 'stale'
}

/** In a flow: `const result = yield* ask(self, (api) => api.getGames())`. */
export function* ask<R extends Result>(store: Store, call: (api: Api) => Promise<R>): Flow<R | Stale> {
  if (!isAlive(store)) return { kind: 'stale' }
  const { userStore } = store.rootStore
  const { session } = userStore
  const result: R = yield call(store.environment.api)
  return userStore.session === session && isAlive(store) ? result : { kind: 'stale' }
}

/** Same, for endpoints where "unauthorized" means that the token has expired: signs out then. */
export function* askOrSignOut<R extends Result>(store: Store, call: (api: Api) => Promise<R>): Flow<R | Stale> {
  const result = yield* ask(store, call)
  if (result.kind !== 'ok' && result.kind !== 'stale') yield store.rootStore.userStore.checkUnauthorized(result)
  return result
}
