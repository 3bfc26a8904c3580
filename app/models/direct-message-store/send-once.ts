import type { Api } from 'app/api/api'
import { isUnanswered, type Result } from 'app/api/result'
import { withoutDirectionMarks } from 'app/utils/text'
import { when } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import { change } from '../helpers/change'
import type { Conversation } from './direct-message-context'
import type { DMMessage } from './dm-message'

/** Until a message that has reached the server comes back from the live database. */
const LIVE_DELAY = 1000
/** After that, the same text is a new message. */
const REPEAT_MILLIS = 60_000
/** Clocks differ. */
export const SLACK_MILLIS = 60_000

interface Sent {
  type: string
  text: string
  /** What is shared. */
  object: string
}

/** Shares into a chat. What had no answer counts as sent once the live database shows it, and isn't repeated. */
export function sendOnce(self: Conversation) {
  let lost = { content: '', until: 0, since: 0, known: new Set<string>() }

  return function* (sent: Sent, send: (api: Api) => Promise<Result>): Flow<Result | Stale> {
    const { id: userId } = self.rootStore.userStore
    const { directMessageStore } = self.rootStore
    const content = JSON.stringify(sent)
    const text = withoutDirectionMarks(sent.text)
    const isRepeated = lost.content === content && Date.now() < lost.until
    const known = isRepeated ? lost.known : new Set([...self.messages.values()].map(({ id }) => id))
    const since = isRepeated ? lost.since : Date.now()
    /** Older pages, loaded meanwhile, may hold the same words. */
    const isNew = ({ id, created_at }: DMMessage) =>
      !known.has(id) && !!created_at && self.environment.api.toDeviceTime(created_at) > since - SLACK_MILLIS
    const hasArrived = () =>
      [...self.messages.values()].some(
        (one) => isNew(one) && one.user_id === userId && one.text === text && one.type === sent.type,
      )
    const look = async (delay: number) => {
      await directMessageStore.getContext(self.id)?.catchUp()
      await when(() => !isAlive(self) || hasArrived(), { timeout: delay }).catch(() => {})
    }

    lost.until = 0
    if (isRepeated) yield look(0)
    if (!isAlive(self)) return { kind: 'stale' }
    if (isRepeated && hasArrived()) return { kind: 'ok' }
    const result = yield* change(self, send, 'unknown')
    if (!isUnanswered(result)) return result
    yield look(LIVE_DELAY)
    if (!isAlive(self)) return { kind: 'stale' }
    if (hasArrived()) return { kind: 'ok' }
    lost = { content, until: Date.now() + REPEAT_MILLIS, since, known }
    return result
  }
}
