import type { Result } from 'app/api/result'
import { wait } from 'app/utils/wait'
import type { Stale } from '../helpers/call-api'
import type { SocialGraph } from './social-graph'
import { untilShown } from './until-shown'

/** Where the user pressed, for analytics. */
export interface Source {
  source: string
}

type Answer = Promise<Result | Stale>
type Send = (userIds: string[], options?: Source) => Answer

const QUIET_MILLIS = 500

/**
 * Debounces quick presses: the first request is sent at once, those for other users after the last press. Each press is
 * a separate request, so that a user who can't be asked doesn't affect the others' results.
 */
export function gatherRequests(store: SocialGraph, send: Send): Send {
  let lastCall = Number.NEGATIVE_INFINITY
  /** Results by user, since the last pause. */
  const answers = new Map<string, Answer>()

  const sendLater: Send = async (userIds, options) => {
    const { userStore } = store.rootStore
    const { session } = userStore
    for (let left = QUIET_MILLIS; left > 0; left = lastCall + QUIET_MILLIS - performance.now()) await wait(left)
    return userStore.session === session ? send(userIds, options) : { kind: 'stale' }
  }

  return (userIds, options) => {
    const isQuiet = performance.now() - lastCall >= QUIET_MILLIS
    lastCall = performance.now()
    if (isQuiet) answers.clear()

    const others = userIds.filter((id) => !answers.has(id))
    const known = others.length ? undefined : answers.get(userIds[0] ?? '')
    if (known !== undefined) return known
    const answer = isQuiet ? send(others, options) : sendLater(others, options)
    for (const id of others) answers.set(id, answer)
    void answer.then(async ({ kind }) => {
      if (kind === 'ok') await untilShown(() => others.every(store.alreadySentFriendRequest))
      // A failed request can be retried, and one that the user cancels can be sent again.
      for (const id of others) if (answers.get(id) === answer) answers.delete(id)
    })
    return answer
  }
}
