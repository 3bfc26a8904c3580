import type { Api } from 'app/api/api'
import { isUnanswered, type Result } from 'app/api/result'
import { when } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import type { Conversation } from './direct-message-context'
import type { DMMessage } from './dm-message'

/** Until a message that has reached the server comes back from the live database. */
const LIVE_DELAY = 1000
/** After that, the same text is a new message. */
const REPEAT_MILLIS = 60_000
/** Clocks differ. */
const SLACK_MILLIS = 60_000

interface Sent {
  text: string
  /** Of a picture or video. */
  uri?: string
}

/** Sends messages. One whose answer was lost counts as sent once the live database shows it, and isn't repeated. */
export function sendOnce(self: Conversation) {
  let lost = { content: '', until: 0, since: 0, known: new Set<string>() }

  return function* ({ text, uri }: Sent, send: (api: Api) => Promise<Result>): Flow<Result | Stale> {
    const { id: userId } = self.rootStore.userStore
    const content = JSON.stringify([text, uri])
    const isRepeated = lost.content === content && Date.now() < lost.until
    const known = isRepeated ? lost.known : new Set([...self.messages.values()].map(({ id }) => id))
    const since = isRepeated ? lost.since : Date.now()
    /** Older pages, loaded meanwhile, may hold the same words. */
    const isNew = ({ id, created_at }: DMMessage) =>
      !known.has(id) && !!created_at && self.environment.api.toDeviceTime(created_at) > since - SLACK_MILLIS
    const hasArrived = () =>
      [...self.messages.values()].some(
        (one) => isNew(one) && one.user_id === userId && one.text === text && (one.type === 'text') === !uri,
      )
    lost.until = 0
    if (isRepeated && hasArrived()) return { kind: 'ok' }
    const result = yield* ask(self, send)
    if (!isUnanswered(result)) return result
    yield when(() => !isAlive(self) || hasArrived(), { timeout: LIVE_DELAY }).catch(() => {})
    if (!isAlive(self)) return { kind: 'stale' }
    if (hasArrived()) return { kind: 'ok' }
    lost = { content, until: Date.now() + REPEAT_MILLIS, since, known }
    return result
  }
}
