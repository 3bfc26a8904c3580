import type { Api } from 'app/api/api'
import { isUnanswered, type Result } from 'app/api/result'
import { promiseTimeout } from 'app/utils/promise-timeout'
import { type IStateTreeNode, isAlive, toGenerator } from 'mobx-state-tree'
import type { Environment } from '../environment'
import type { RootStore } from '../root-store/root-store'
import { getMoment } from './moment'

export interface Store extends IStateTreeNode {
  environment: Environment
  rootStore: RootStore
}

/** The return type of a store's flow: `load: flow(function* (): Flow<boolean> { … })`. */
// biome-ignore lint/suspicious/noExplicitAny: what a flow is handed back is typed where it waits
export type Flow<T = void> = Generator<PromiseLike<any>, T, any>

/** The user has signed out since the request, the screen is closed, or a newer answer came first: it changes no store. */
export interface Stale {
  kind: 'stale'
}

/** In a flow: `const result = yield* ask(self, (api) => api.getGames())`. */
export function* ask<R extends Result>(store: Store, call: (api: Api) => Promise<R>): Flow<R | Stale> {
  if (!isAlive(store)) return { kind: 'stale' }
  const { userStore } = store.rootStore
  const { session } = userStore
  const result = yield* toGenerator(call(store.environment.api))
  return userStore.session === session && isAlive(store) ? result : { kind: 'stale' }
}

/** For what another device may have ended or deleted first: `yield* orGone(ask(self, …))` counts it as done. */
export function* orGone<R extends Result>(asking: Flow<R | Stale>): Flow<R | { kind: 'ok' } | Stale> {
  const result = yield* asking
  return result.kind === 'not-found' ? { kind: 'ok' } : result
}

/** How long it takes at most to look whether only an answer was lost: the user waits for it. */
export const LONGEST_LOOK = 3000

/**
 * For what is refused once another device has made it, and for lost answers: `isMade` looks at what the server has now.
 * `yield* orMade(self, ask(self, …), async () => …)`
 */
export function* orMade<R extends Result>(
  store: Store,
  asking: Flow<R | Stale>,
  isMade: () => Promise<boolean | undefined>,
): Flow<R | { kind: 'ok' } | Stale> {
  const result = yield* asking
  if (['ok', 'stale', 'unauthorized'].includes(result.kind)) return result
  const failure = result as R
  const look = () => (isUnanswered(failure) ? promiseTimeout(isMade(), LONGEST_LOOK) : isMade())
  return yield* ask(
    store,
    async (): Promise<R | { kind: 'ok' }> => ((await look()) === true ? { kind: 'ok' } : failure),
  )
}

/** By store, and there by name: when its newest answer was asked for. */
const newest = new WeakMap<Store, Map<string, number>>()

/**
 * The user has changed what is fetched under this name: answers to requests already under way would undo it. Fetch it
 * again afterwards.
 */
export function outdate(store: Store, name: string, moment = getMoment()) {
  if (!newest.has(store)) newest.set(store, new Map())
  newest.get(store)?.set(name, moment)
}

/**
 * For other answers that replace something. The function tells whether this one is still the newest, and counts it then
 * unless it is a failure.
 */
export function takeTurn(store: Store, name: string, moment = getMoment()) {
  return ({ kind } = { kind: 'ok' }) => {
    const isNewest = moment >= (newest.get(store)?.get(name) ?? 0)
    if (isNewest && kind === 'ok') outdate(store, name, moment)
    return isNewest
  }
}

/**
 * `ask` for what is fetched into a store, under a name for each thing that an answer replaces. The answer is stale when a
 * later request of that name was answered first, or when `subject`, such as the search text, has another value by then.
 */
export function* askLatest<R extends Result>(
  store: Store,
  name: string,
  call: (api: Api) => Promise<R>,
  subject?: () => unknown,
): Flow<R | Stale> {
  const isNewest = takeTurn(store, name)
  const asked = subject?.()
  const result = yield* ask(store, call)
  if (result.kind === 'stale') return result
  return asked === subject?.() && isNewest(result) ? result : { kind: 'stale' }
}

/** Signs out where "unauthorized" means that the token has expired: `yield* orSignOut(self, ask(self, …))`. */
export function* orSignOut<R extends { kind: string }>(store: Store, asking: Flow<R>): Flow<R> {
  const result = yield* asking
  if (result.kind !== 'ok' && result.kind !== 'stale') yield store.rootStore.userStore.checkUnauthorized(result)
  return result
}

/** `ask`, for endpoints where "unauthorized" means that the token has expired: signs out then. */
export const askOrSignOut = <R extends Result>(store: Store, call: (api: Api) => Promise<R>) =>
  orSignOut(store, ask(store, call))
