import type { MediaFile } from 'app/api/families/direct-messages'
import type { DMRecord } from 'app/api/records/direct-messages'
import { isUnanswered, type Problem, type Result } from 'app/api/result'
import { getPictureSize } from 'app/platform/picture-size'
import { showGeneralAlert } from 'app/utils/alerts'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { getRefusalTx } from 'app/utils/tell-failure'
import { withoutDirectionMarks } from 'app/utils/text'
import { when } from 'mobx'
import { flow, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import type { DirectMessageList } from './direct-message-store'
import { SLACK_MILLIS } from './send-once'
import { type draftActions, emptyDraft, type NewChat, type OutgoingMessage } from './unsent-messages'

type Self = DirectMessageList &
  ReturnType<typeof draftActions> & {
    createDMContext(userIds: string[], isAdminSupport: boolean): Promise<Result<{ id: string }> | Stale>
  }

/** Until a message that has reached the server shows in the live database. */
const LIVE_DELAY = 3000
/** The same for one without an answer, after the live database was read. */
const LOST_DELAY = 1000

const typeOf = ({ media }: OutgoingMessage) => media?.type.split('/')[0] ?? 'text'

/** Pasted pictures don't tell their size. With it chats keep their place while the picture loads. */
function* measured(file: MediaFile): Flow<MediaFile> {
  if (file.width || !file.type.startsWith('image/')) return file
  return { ...file, ...(yield* toGenerator(getPictureSize(file.uri))) }
}

let written = 0

/**
 * Each conversation has a queue: what was written first leaves first, whether or not its page is open. A message has
 * arrived once the live database shows it, also when its answer was lost.
 */
export const outboxActions = (self: Self) => {
  const busy = new Set<string>()
  const firstIn = (place: string) => self.outgoing.find((one) => one.place === place)
  const isWaiting = (message: OutgoingMessage) => self.outgoing.includes(message)
  const untilArrived = async (message: OutgoingMessage, isOver = () => false, timeout?: number) => {
    await when(() => !isWaiting(message) || isOver(), { timeout }).catch(() => {})
    return { kind: 'ok' } as const
  }

  const send = flow(function* (message: OutgoingMessage): Flow<Result | Stale> {
    const { place, newChat, text, media, isUncertain } = message
    if (newChat) {
      const created = yield* toGenerator(self.createDMContext(newChat.userIds, newChat.isAdminSupport))
      if (created.kind === 'ok') self.moveUnsent(place, created.id)
      return created.kind === 'ok' ? { kind: 'stale' } : created
    }
    if (!self.getContext(place)) yield self.getDMContext(place)
    const context = self.getContext(place)
    if (!context) return { kind: 'unknown' }
    if (isUncertain && !(yield* toGenerator(context.catchUp()))) return { kind: 'cannot-connect', temporary: true }
    if (!isWaiting(message)) return { kind: 'ok' }

    const sending = media ? context.sendDMMedia({ file: yield* measured(media), text }) : context.sendDM(text)
    const result = yield* toGenerator(Promise.race([sending, untilArrived(message)]))
    if (result.kind === 'ok') {
      yield untilArrived(message, () => !context.isLive, LIVE_DELAY)
      if (isWaiting(message)) void self.getDMContext(place) // the inbox wouldn't hear of it
      return result
    }
    if (!isUnanswered(result) || !isWaiting(message)) return result
    if (yield* toGenerator(context.catchUp())) yield untilArrived(message, undefined, LOST_DELAY)
    return isWaiting(message) ? result : { kind: 'ok' }
  })

  const replace = (message: OutgoingMessage, change: Partial<OutgoingMessage>) => {
    const changed = { ...message, ...change }
    const at = self.outgoing.indexOf(message)
    if (at >= 0) self.outgoing[at] = changed
    return changed
  }
  const fail = (message: OutgoingMessage, failure: Problem) => {
    const { place, newChat } = message
    const failed = replace(message, { failure, isUncertain: !newChat && isUnanswered(failure) })
    if (self.placesOnScreen.includes(place)) return
    if (!newChat) return showGeneralAlert({ titleTx: 'directMessageScreen.waitsInChat' })
    // The inbox doesn't list its chat yet.
    showGeneralAlert({
      titleTx: getRefusalTx(failure) ?? 'directMessageScreen.firstNotSent',
      buttons: [
        { tx: 'common.cancel', style: 'cancel' },
        { tx: 'common.tryAgain', onPress: () => self.rootStore.directMessageStore.sendAgain(failed) },
      ],
    })
  }

  const drain = flow(function* (place: string): Flow {
    if (busy.has(place)) return
    busy.add(place)
    for (let first = firstIn(place); first && !first.failure; first = firstIn(place)) {
      const result = yield* toGenerator(send(first))
      const isDone = result.kind === 'ok' || result.kind === 'stale' || !self.rootStore.userStore.isLoggedIn
      if (isDone) self.outgoing.remove(first)
      else if (isWaiting(first)) fail(first, result)
    }
    busy.delete(place)
    const id = self.createdChats.get(place)
    if (id) start(id)
  })
  function start(place: string) {
    const work = drain(place)
    void work.finally(beforeSignOut(() => work))
  }

  return {
    /** Sends what is in the field. */
    sendDraft(place: string, newChat?: NewChat) {
      const { text, media } = self.drafts.get(place) ?? emptyDraft
      const { id, username, profilePictureUrl } = self.rootStore.userStore
      const [type] = media?.type.split('/') ?? []
      self.changeDraft(place, emptyDraft)
      self.outgoing.push({
        _id: `outgoing-${written++}`,
        ...{ place, newChat, media },
        text: withoutDirectionMarks(text), // as the server will have it
        createdAt: new Date(),
        user: { _id: id ?? '', avatar: profilePictureUrl ?? '', username: username ?? null },
        image: (type === 'image' && media?.uri) || false,
        video: (type === 'video' && media?.uri) || false,
        thumbnail_img_url: null,
        archived: false,
        width_original: media?.width ?? null,
        height_original: media?.height ?? null,
        shared_user_media_id: null,
      })
      start(place)
    },
    sendAgain(message: OutgoingMessage) {
      replace(message, { failure: undefined })
      start(message.place)
    },
    takeBack(message: OutgoingMessage) {
      self.takeBackMessage(message)
      start(message.place)
    },
    /** The live database shows a new message. Of those on their way only the first can have arrived. */
    settle({ direct_messages_context_id: place, user_id, type, text, created_at }: DMRecord) {
      const first = firstIn(place)
      if (!first || user_id !== first.user._id || type !== typeOf(first) || (text ?? '') !== first.text) return
      const time = self.environment.api.toDeviceTime(new Date(created_at ?? 0))
      if (time < first.createdAt.getTime() - SLACK_MILLIS) return
      self.outgoing.remove(first)
      start(place)
    },
  }
}
