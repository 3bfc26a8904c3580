import type { DMDBPaths } from 'app/api/records/direct-messages'
import { FB_DM_DB } from 'app/config/build-config'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { openLiveDatabase } from 'app/platform/live/database'
import { isRecord } from 'app/utils/is-record'

const database = openLiveDatabase(FB_DM_DB)
/** Connects early, while the request for the conversation's paths is still pending. */
export const prepareMessageStream = () => database.connect()

const PAGE_SIZE = 100
const orderBy = 'created_at'

export interface LiveMessage extends Record<string, unknown> {
  id: string
  created_at: number
}

const isMessage = (value: unknown): value is LiveMessage =>
  isRecord(value) && typeof value.id === 'string' && typeof value.created_at === 'number'

export const oldestOf = (messages: readonly LiveMessage[]) =>
  messages.length ? Math.min(...messages.map(({ created_at }) => created_at)) : undefined

const ownMark = ({ activeUsersDBPath }: DMDBPaths, userId: string) => `${activeUsersDBPath}/${userId}`

/** Removes the user from the conversation's active users. */
export const removeActiveMark = (paths: DMDBPaths, userId: string) => database.write(ownMark(paths, userId), null)

interface Listeners {
  /** New and changed messages. */
  onMessages(messages: LiveMessage[]): void
  onActiveUsers(users: unknown): void
  /** The user no longer counts as active: the connection dropped, they left on another device, or lost access. */
  onMarkLost(): void
}

/**
 * Follows a conversation in the live database until `close`. The first page is read once. Later updates are requested
 * from the timestamp of a message on it, not from the phone's clock, so that none are missed in between.
 */
export function openMessageStream(paths: DMDBPaths, userId: string, on: Listeners) {
  let isOpen = true
  let connections = 0
  let isMarked = false
  let cancelFarewell = async () => {}
  const stops = [
    database.watch(
      paths.activeUsersDBPath,
      (users) => {
        const wasMarked = isMarked
        isMarked = isRecord(users) && userId in users
        if (wasMarked && !isMarked) on.onMarkLost()
        on.onActiveUsers(users)
      },
      on.onMarkLost,
    ),
    database.onConnected(() => {
      cancelFarewell = database.writeOnLeave(ownMark(paths, userId), null)
      if (connections++) on.onMarkLost()
    }),
  ]

  /** Content by message id: a new listener first repeats the whole page that was read. */
  const known = new Map<string, string>()
  const isNews = (message: LiveMessage) => {
    const content = JSON.stringify(message)
    if (known.get(message.id) === content) return false
    known.set(message.id, content)
    return true
  }

  /** After a reconnect the client reports messages one by one. Batched, they re-render the list only once. */
  let gathered: LiveMessage[] = []
  const gather = (message: unknown) => {
    if (!isMessage(message) || !isNews(message) || gathered.push(message) > 1) return
    queueMicrotask(() => {
      const messages = gathered
      gathered = []
      if (isOpen) on.onMessages(messages)
    })
  }

  return {
    /** The latest messages up to `endAt`. Retries until it succeeds; undefined if the stream closes first. */
    async readPage(endAt?: number) {
      let page: LiveMessage[] = []
      const read = async () => {
        try {
          const found = await database.read(paths.messagesDBPath, { orderBy, endAt, last: PAGE_SIZE })
          page = Object.values(found ?? {}).filter(isMessage)
          page.forEach(isNews)
          return true
        } catch {
          return false
        }
      }
      if (!(await read())) await retryWithBackoff(read, () => !isOpen)
      return isOpen ? page : undefined
    },
    /** Subscribes to new and changed messages between two timestamps. */
    follow(startAt?: number, endAt?: number) {
      const range = { orderBy, startAt, endAt }
      stops.push(database.watchChildren(paths.messagesDBPath, range, { added: gather, changed: gather }))
    },
    async close() {
      isOpen = false
      for (const stop of stops) stop()
      await removeActiveMark(paths, userId)
      await cancelFarewell()
    },
  }
}

export type MessageStream = ReturnType<typeof openMessageStream>
