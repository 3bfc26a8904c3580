import type { Result } from 'app/api/result'
import { wait } from 'app/utils/wait'
import type { Stale } from '../helpers/ask'
import type { SocialGraph } from './social-graph'

/** Where the user pressed, for analytics. */
export interface Source {
  source: string
}

type Answer = Promise<Result | Stale>
type Send = (userIds: string[], options?: Source) => Answer

const QUIET_MILLIS = 500

/**
 * Debounces quick presses: the first is sent at once, the others together in one request after the last. Each caller
 * gets the result of the request with its users.
 */
export function gatherRequests(store: SocialGraph, send: Send): Send {
  let lastCall = Number.NEGATIVE_INFINITY
  let sent: string[] = []
  let answer: Answer
  let held: { userIds: string[]; options?: Source; answer: Answer } | undefined

  const post: Send = (userIds, options) => {
    sent = userIds
    answer = send(userIds, options)
    void answer.then(({ kind }) => {
      if (kind !== 'ok' && sent === userIds) sent = [] // a retry sends the request again
    })
    return answer
  }

  const postHeld = async (): Answer => {
    const { userStore } = store.rootStore
    const { session } = userStore
    for (let left = QUIET_MILLIS; left > 0; left = lastCall + QUIET_MILLIS - performance.now()) await wait(left)
    const { userIds = [], options } = held ?? {}
    held = undefined
    return userStore.session === session ? post(userIds, options) : { kind: 'stale' }
  }

  return (userIds, options) => {
    const isQuiet = performance.now() - lastCall >= QUIET_MILLIS
    lastCall = performance.now()
    if (isQuiet && !held) return post(userIds, options)

    const others = userIds.filter((id) => !sent.includes(id))
    if (!others.length) return answer
    held ??= { userIds: [], answer: postHeld() }
    held.userIds = [...new Set([...held.userIds, ...others])]
    held.options = options
    return held.answer
  }
}
