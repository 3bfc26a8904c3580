import type { Api } from 'app/api/api'
import { isUnanswered, type Result } from 'app/api/result'
import { promiseTimeout } from 'app/utils/promise-timeout'
import { flow, type IStateTreeNode, isAlive, toGenerator } from 'mobx-state-tree'
import type { Environment } from '../environment'
import type { RootStore } from '../root-store/root-store'
import { nextSequence } from './sequence'

export interface Store extends IStateTreeNode {
  environment: Environment
  rootStore: RootStore
}

/** The return type of a store's flow: `load: flow(function* (): Flow<boolean> { … })`. */
// biome-ignore lint/suspicious/noExplicitAny: `toGenerator` types the results that a flow awaits
export type Flow<T = void> = Generator<PromiseLike<any>, T, any>

/** The response changes no store: the user has signed out, the screen has closed, or the data is outdated. */
export interface Stale {
  kind: 'stale'
}

const moments = new WeakMap<Result, number>()

/** When the request of a result was sent, as a moment of `nextSequence`: later changes must not be undone by it. */
export const askedAt = (result: Result) => moments.get(result) ?? 0

/** In a flow: `const result = yield* callApi(self, (api) => api.getGames())`. */
export function* callApi<R extends Result>(store: Store, call: (api: Api) => Promise<R>): Flow<R | Stale> {
  if (!isAlive(store)) return { kind: 'stale' }
  const moment = nextSequence()
  const { userStore } = store.rootStore
  const { session } = userStore
  const result = yield* toGenerator(call(store.environment.api))
  moments.set(result, moment)
  return userStore.session === session && isAlive(store) ? result : { kind: 'stale' }
}

/** For an action that only sends a request: `verifyAge: (birthday: string) => send(callApi(self, …))`. */
export const send = <T>(asking: Flow<T>): Promise<T> => flow(() => asking)() as Promise<T>

/**
 * Treats "not-found" as success, since another device may have ended or deleted the object first:
 * `yield* okIfGone(callApi(self, …))`
 */
export function* okIfGone<R extends Result>(asking: Flow<R | Stale>): Flow<R | { kind: 'ok' } | Stale> {
  const result = yield* asking
  return result.kind === 'not-found' ? { kind: 'ok' } : result
}

/** Maximum time to check whether only a response was lost, as the user is waiting. */
export const LONGEST_LOOK = 3000

/**
 * For changes that fail if another device has made them already, and for lost responses: `isMade` checks the server's
 * current state.
 * `yield* okIfMade(self, callApi(self, …), async () => …)`
 */
export function* okIfMade<R extends Result>(
  store: Store,
  asking: Flow<R | Stale>,
  isMade: () => Promise<boolean | undefined>,
): Flow<R | { kind: 'ok' } | Stale> {
  const result = yield* asking
  if (['ok', 'stale', 'unauthorized'].includes(result.kind)) return result
  const failure = result as R
  const look = () => (isUnanswered(failure) ? promiseTimeout(isMade(), LONGEST_LOOK) : isMade())
  return yield* callApi(
    store,
    async (): Promise<R | { kind: 'ok' }> => ((await look()) === true ? { kind: 'ok' } : failure),
  )
}

/** By store and name: responses requested before this moment are stale. */
const newest = new WeakMap<Store, Map<string, number>>()

/**
 * Call it after the user has changed what is fetched under this name: responses to pending requests, which would undo
 * the change, become stale. Fetch it again afterwards.
 */
export function invalidate(store: Store, name: string, moment = nextSequence()) {
  if (!newest.has(store)) newest.set(store, new Map())
  newest.get(store)?.set(name, moment)
}

/**
 * For responses that `callApiLatest` doesn't cover. Returns a function that tells whether this one is still the newest and,
 * unless it failed, makes older ones stale.
 */
export function trackLatest(store: Store, name: string, moment = nextSequence()) {
  return ({ kind } = { kind: 'ok' }) => {
    const isNewest = moment >= (newest.get(store)?.get(name) ?? 0)
    if (isNewest && kind === 'ok') invalidate(store, name, moment)
    return isNewest
  }
}

/**
 * `callApi` for data that replaces what a store holds; `name` identifies what it replaces. The response is stale if a later
 * request with that name was answered first, or if the value of `subject`, such as the search text, has changed.
 */
export function* callApiLatest<R extends Result>(
  store: Store,
  name: string,
  call: (api: Api) => Promise<R>,
  subject?: () => unknown,
): Flow<R | Stale> {
  const isNewest = trackLatest(store, name)
  const asked = subject?.()
  const result = yield* callApi(store, call)
  if (result.kind === 'stale') return result
  return asked === subject?.() && isNewest(result) ? result : { kind: 'stale' }
}

/** Signs out where "unauthorized" means that the token has expired: `yield* orSignOut(self, callApi(self, …))`. */
export function* orSignOut<R extends { kind: string }>(store: Store, asking: Flow<R>): Flow<R> {
  const result = yield* asking
  if (result.kind !== 'ok' && result.kind !== 'stale') yield store.rootStore.userStore.checkUnauthorized(result)
  return result
}

/** `callApi`, for endpoints where "unauthorized" means that the token has expired: signs out then. */
export const callApiOrSignOut = <R extends Result>(store: Store, call: (api: Api) => Promise<R>) =>
  orSignOut(store, callApi(store, call))
