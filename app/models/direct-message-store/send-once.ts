import type { Api } from 'app/api/api'
import { isUnanswered, type Result } from 'app/api/result'
import { wait } from 'app/utils/wait'
import { when } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import { change } from '../helpers/change'
import type { Conversation } from './direct-message-context'
import type { DMMessage } from './dm-message'

/** Until a message that has reached the server comes back from the live database. */
const LIVE_DELAY = 1000
/** Until a chat that isn't open has told its newest messages. */
const LONGEST_LOOK = 3000
/** After that, the same text is a new message. */
const REPEAT_MILLIS = 60_000
/** Clocks differ. */
const SLACK_MILLIS = 60_000

interface Sent {
  /** "media" for pictures and videos. */
  type: string
  text: string
  /** What is sent with it. */
  object?: string
}

const typeOf = ({ type }: DMMessage) => (['image', 'video'].includes(type) ? 'media' : type)

/** Sends messages. One whose answer was lost counts as sent once the live database shows it, and isn't repeated. */
export function sendOnce(self: Conversation) {
  let lost = { content: '', until: 0, since: 0, known: new Set<string>() }

  return function* (sent: Sent, send: (api: Api) => Promise<Result>): Flow<Result | Stale> {
    const { id: userId } = self.rootStore.userStore
    const { directMessageStore } = self.rootStore
    const content = JSON.stringify(sent)
    const isRepeated = lost.content === content && Date.now() < lost.until
    const known = isRepeated ? lost.known : new Set([...self.messages.values()].map(({ id }) => id))
    const since = isRepeated ? lost.since : Date.now()
    /** Older pages, loaded meanwhile, may hold the same words. */
    const isNew = ({ id, created_at }: DMMessage) =>
      !known.has(id) && !!created_at && self.environment.api.toDeviceTime(created_at) > since - SLACK_MILLIS
    const hasArrived = () =>
      [...self.messages.values()].some(
        (one) => isNew(one) && one.user_id === userId && one.text === sent.text && typeOf(one) === sent.type,
      )
    /** What is shared from another page goes into a chat that isn't open: it is joined for this look. */
    const look = async (delay: number) => {
      const chat = directMessageStore.getContext(self.id)
      await Promise.race([chat?.joinDM(), wait(LONGEST_LOOK)])
      await when(() => !isAlive(self) || hasArrived(), { timeout: delay }).catch(() => {})
      if (isAlive(self)) void chat?.leaveDM()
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
