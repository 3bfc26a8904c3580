import type { Api } from 'app/api/api'
import type { ReadResult, Result } from 'app/api/result'
import { toGenerator } from 'mobx-state-tree'
import { ask, type Flow, type Stale, type Store } from './ask'

/**
 * How to find out whether a change is made although its answer was lost, or refuses what another device did first:
 * - a function looks at what the server has now, and says whether the change is among it
 * - "repeat": sent twice it does the same as once, so a lost one is sent again
 * - "delete": the same, and what isn't found is deleted
 * - "unknown": nothing tells, and a second one would do harm; the user decides
 */
type Proof = 'repeat' | 'delete' | 'unknown' | (() => Promise<boolean>)

/** Without its payload where the change is known to be made by other ways than its answer. */
type Changed<R extends Result> = R | { kind: 'ok' } | Stale

/**
 * The way to send whatever changes something on the server. In a flow:
 * `const result = yield* change(self, (api) => api.leaveGroup(id), 'delete')`.
 */
export function change<R extends Result>(
  store: Store,
  call: (api: Api) => Promise<R>,
  proof: 'repeat' | 'unknown',
): Flow<R | Stale>
export function change<R extends Result>(store: Store, call: (api: Api) => Promise<R>, proof: Proof): Flow<Changed<R>>
export function* change<R extends Result>(
  store: Store,
  call: (api: Api) => Promise<R>,
  proof: Proof,
): Flow<Changed<R>> {
  let result: R | Stale = yield* ask(store, call as (api: Api) => ReadResult<R>)
  if (['ok', 'stale', 'unauthorized'].includes(result.kind) || proof === 'unknown') return result
  if (typeof proof === 'function') {
    const { userStore } = store.rootStore
    const { session } = userStore
    const isMade = yield* toGenerator(proof())
    if (userStore.session !== session) return { kind: 'stale' }
    return isMade ? { kind: 'ok' } : result
  }
  if ('temporary' in result) result = yield* ask(store, call as (api: Api) => ReadResult<R>)
  return proof === 'delete' && result.kind === 'not-found' ? { kind: 'ok' } : result
}
