import { isUnanswered, type Result } from 'app/api/result'
import type { RootStore } from '../root-store/root-store'
import type { Flow, Stale } from './ask'

/**
 * The server may have made a change whose answer was lost. `look` asks what it has now, and tells whether the change is
 * among it. In a flow: `const result = yield* confirm(self, answer, look)`.
 */
export function* confirm(
  { rootStore: { userStore } }: { rootStore: RootStore },
  result: Result | Stale,
  look: () => Promise<boolean>,
): Flow<Result | Stale> {
  if (!isUnanswered(result)) return result
  const { session } = userStore
  const isMade: boolean = yield look()
  if (userStore.session !== session) return { kind: 'stale' }
  return isMade ? { kind: 'ok' } : result
}
