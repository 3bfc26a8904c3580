import type { MediaFile } from 'app/api/families/direct-messages'
import { isNotFound, type Problem, type Result } from 'app/api/result'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { getRefusalTx } from 'app/dialogs/show-failure'
import { getPictureSize } from 'app/platform/media/picture-size'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { withoutDirectionMarks } from 'app/utils/text'
import { flow, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/call-api'
import type { DirectMessageContext } from './direct-message-context'
import type { DirectMessageList } from './direct-message-store'
import { createOutgoing, isLost, type NewChat, type OutgoingMessage } from './outgoing-message'
import { outgoingQueue } from './outgoing-queue'
import { type draftActions, emptyDraft } from './unsent-messages'

type Answer = Flow<Result | Stale>

type Self = DirectMessageList &
  ReturnType<typeof draftActions> & {
    createDMContext(userIds: string[], isAdminSupport: boolean): Promise<Result<{ id: string }> | Stale>
  }

const unreachable: Problem = { kind: 'cannot-connect', temporary: true }

/** Measures pasted pictures, which come without a size: chats need it to keep their place while one loads. */
function* measured(file: MediaFile): Flow<MediaFile> {
  if (file.width || !file.type.startsWith('image/')) return file
  return { ...file, ...(yield* toGenerator(getPictureSize(file.uri))) }
}

/**
 * Sends messages. Each waits its turn, creates the conversation if it is the first one there, goes to the server, and
 * leaves the outbox once it arrives through the live database, like everyone's messages.
 */
export const outboxActions = (self: Self) => {
  const { find, change, hasLeft, until, untilTurn, isHeldUp } = outgoingQueue(self)

  const createChat = flow(function* ({ place, newChat }: OutgoingMessage): Answer {
    if (!newChat) return { kind: 'ok' }
    const created = yield* toGenerator(self.createDMContext(newChat.userIds, newChat.isAdminSupport))
    if (created.kind === 'ok') self.moveUnsent(place, created.id)
    return created
  })

  /** Also resolves once the message has left the outbox: the live database may be faster than the response. */
  const post = flow(function* (id: string, context: DirectMessageContext): Answer {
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
    const result = yield* toGenerator(Promise.race([answer, until(() => hasLeft(id))]))
    upload.abort()
    return result ?? { kind: 'ok' }
  })

  const send = flow(function* send(id: string): Answer {
    yield untilTurn(id)
    const message = find(id)
    if (!message) return { kind: 'ok' }
    if (isLost(message)) return unreachable
    const created = yield* toGenerator(createChat(message))
    if (created.kind !== 'ok') return created

    const { place } = find(id) ?? message
    const loaded = self.getContext(place) ? undefined : yield* toGenerator(self.getDMContext(place))
    const context = self.getContext(place)
    if (!context) return loaded && isNotFound(loaded) ? loaded : { kind: 'unknown' }
    // Both users wrote at the same time. The other's message is a request, which this user must accept first.
    if (context.isPendingUserAccept) yield until(() => hasLeft(id) || !self.getContext(place)?.isPendingUserAccept)
    if (hasLeft(id)) return { kind: 'ok' }

    const result = yield* toGenerator(post(id, context))
    if (hasLeft(id) || !isNotFound(result) || getRefusalTx(result)) return result
    context.hasEnded = true
    if (result.kind !== 'forbidden' || context.context !== 'users') return result
    yield self.getDMContext(place)
    return self.getContext(place)?.isPendingUserAccept ? yield* send(id) : result
  })

  const takeAllBack = (place: string) => {
    for (const one of self.outgoing.filter((one) => one.place === place).reverse()) self.takeBack(one)
  }
  /** For a chat that ended while the app was closed: no screen leads there, so an alert shows the unsent texts. */
  const handBack = (place: string) => {
    const texts = self.outgoing.filter((one) => one.place === place).map(({ text }) => text)
    self.forgetUnsent(place)
    showGeneralAlert({ titleTx: 'directMessageScreen.firstNotSent', messageText: texts.join('\n') })
  }
  const fail = (message: OutgoingMessage, failure: Problem) => {
    const { _id, place, newChat } = message
    change(_id, { state: 'failed', failure })
    if (!newChat && isNotFound(failure) && !self.getContext(place)) return handBack(place)
    if (self.placesOnScreen.includes(place)) return
    if (!newChat) return showGeneralAlert({ titleTx: 'directMessageScreen.waitsInChat' })
    // The inbox doesn't list the new chat yet, so only this alert can offer to try again.
    showGeneralAlert({
      titleTx: getRefusalTx(failure) ?? 'directMessageScreen.firstNotSent',
      buttons: [
        { tx: 'common.cancel', style: 'cancel', onPress: () => takeAllBack(place) },
        { tx: 'common.tryAgain', onPress: () => self.rootStore.directMessageStore.sendAgain(message) },
      ],
    })
  }

  const deliver = flow(function* (id: string): Flow {
    let result: Result | Stale
    try {
      result = yield* toGenerator(send(id))
    } catch (error) {
      recordError(error)
      result = { kind: 'unknown' }
    }
    const message = find(id)
    if (!message) return
    const { knowsKeys } = self.environment.api
    if (result.kind === 'stale' || !self.rootStore.userStore.isLoggedIn) self.outgoing.remove(message)
    else if (result.kind !== 'ok') fail(message, result)
    // Without keys, the message couldn't be recognised once it arrives.
    else if (!knowsKeys) self.outgoing.remove(message)
    else void leaveToLive(message)
  })
  const leaveToLive = flow(function* ({ _id, place }: OutgoingMessage): Flow {
    change(_id, { state: 'sent' })
    yield until(() => hasLeft(_id) || !self.getContext(place)?.isLive)
    if (!hasLeft(_id)) void self.getDMContext(place) // updates the preview in the inbox
  })

  const start = (id: string) => {
    change(id, { state: 'waiting', failure: undefined })
    const work = deliver(id)
    void work.finally(beforeSignOut(() => (isHeldUp(id) ? undefined : work)))
  }

  /** Cancelled messages may have reached the server after all. Joining the chat finds and deletes them. */
  const removeTakenBack = flow(function* (place: string): Flow {
    const keys = [...self.takenBack].filter(([, chat]) => chat === place).map(([key]) => key)
    const forget = (shown: unknown[]) => {
      for (const key of keys) if (!shown.includes(key)) self.takenBack.delete(key)
    }
    if (isNotFound(yield* toGenerator(self.getDMContext(place)))) forget([])
    const context = self.getContext(place)
    const isGone = () => !context || context !== self.getContext(place)
    if (context) yield context.joinDM()
    yield until(() => isGone() || !context?.joiningDM) // its screen may already be joining
    if (!context || isGone()) return
    if (context.isRead) forget([...context.messages.values()].map(({ key }) => key))
    yield context.leaveDM()
  })

  return {
    sendDraft(place: string, newChat?: NewChat) {
      const { text, media } = self.drafts.get(place) ?? emptyDraft
      self.changeDraft(place, { ...emptyDraft, isMediaLost: false })
      const words = withoutDirectionMarks(text).trim() // as the server will store it
      if (!words && !media) return
      const type = media?.type.split('/')[0] ?? 'text'
      const written = { place, newChat, type, media, text: words, createdAt: new Date() }
      const message = createOutgoing(written, self.rootStore.userStore)
      self.outgoing.push(message)
      start(message._id)
    },
    sendAgain({ _id }: OutgoingMessage) {
      if (find(_id)?.state === 'failed') start(_id) // else pressed twice
    },
    /** Resumes sending after a restart. By now a response has shown whether the server supports idempotency keys. */
    afterUserSet() {
      const { knowsKeys } = self.environment.api
      for (const message of self.outgoing.filter(({ state }) => state === 'saved')) {
        const { _id, failure } = message
        if (failure || !knowsKeys) fail(message, failure ?? unreachable)
        else start(_id)
      }
      for (const place of new Set(self.takenBack.values())) void removeTakenBack(place)
    },
  }
}
