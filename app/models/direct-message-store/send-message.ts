import type { MediaFile } from 'app/api/families/direct-messages'
import { isNotFound, type Result } from 'app/api/result'
import { getPictureSize } from 'app/platform/picture-size'
import { getRefusalTx } from 'app/utils/tell-failure'
import { flow, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import type { DirectMessageContext } from './direct-message-context'
import type { DirectMessageList } from './direct-message-store'
import { isLost, type OutgoingMessage } from './outgoing-message'
import type { OutgoingQueue } from './outgoing-queue'
import type { draftActions } from './unsent-messages'

export type SendingStore = DirectMessageList &
  ReturnType<typeof draftActions> & {
    createDMContext(userIds: string[], isAdminSupport: boolean): Promise<Result<{ id: string }> | Stale>
  }

const unreachable: Result = { kind: 'cannot-connect', temporary: true }

/** Pasted pictures don't tell their size. With it chats keep their place while the picture loads. */
function* measured(file: MediaFile): Flow<MediaFile> {
  if (file.width || !file.type.startsWith('image/')) return file
  return { ...file, ...(yield* toGenerator(getPictureSize(file.uri))) }
}

/**
 * The way of one message to the server. "ok" also when it is gone from the queue by then: the live database has shown it
 * before its answer came, or it was taken back.
 */
export function messageSender(self: SendingStore, { find, isGone, change, until, untilTurn }: OutgoingQueue) {
  /** The first message of a new conversation creates it. */
  const create = flow(function* ({ place, newChat }: OutgoingMessage): Flow<Result | Stale> {
    if (!newChat) return { kind: 'ok' }
    const created = yield* toGenerator(self.createDMContext(newChat.userIds, newChat.isAdminSupport))
    if (created.kind === 'ok') self.moveUnsent(place, created.id)
    return created
  })

  const post = flow(function* (id: string, context: DirectMessageContext): Flow<Result | Stale> {
    const { media, text } = find(id) as OutgoingMessage
    const file = media && (yield* measured(media))
    if (file) change(id, { media: file, progress: 0 })
    const upload = new AbortController()
    const onProgress = ({ loaded, total = 0 }: { loaded: number; total?: number }) => {
      const progress = total && Math.floor((100 * loaded) / total) / 100
      if (progress !== find(id)?.progress) change(id, { progress })
    }
    const answer = file
      ? context.sendDMMedia({ key: id, file, text, onProgress, signal: upload.signal })
      : context.sendDM(text, id)
    const result = yield* toGenerator(Promise.race([answer, until(() => isGone(id))]))
    upload.abort()
    return result ?? { kind: 'ok' }
  })

  return flow(function* send(id: string): Flow<Result | Stale> {
    yield untilTurn(id)
    const message = find(id)
    if (!message) return { kind: 'ok' }
    if (isLost(message)) return unreachable
    const created = yield* toGenerator(create(message))
    if (created.kind !== 'ok') return created

    const { place } = find(id) ?? message
    if (!self.getContext(place)) yield self.getDMContext(place)
    const context = self.getContext(place)
    if (!context) return { kind: 'unknown' }
    // Both have written at the same moment: what the other wrote is a request that is to be accepted first.
    if (context.isPendingUserAccept) yield until(() => isGone(id) || !self.getContext(place)?.isPendingUserAccept)
    if (isGone(id)) return { kind: 'ok' }

    const result = yield* toGenerator(post(id, context))
    if (isGone(id) || !isNotFound(result) || getRefusalTx(result)) return result
    context.hasEnded = true
    if (result.kind !== 'forbidden' || context.context !== 'users') return result
    yield self.getDMContext(place)
    return self.getContext(place)?.isPendingUserAccept ? yield* send(id) : result
  })
}
