import type { Problem, Result } from 'app/api/result'
import { recordError } from 'app/platform/crash-reports'
import { showGeneralAlert } from 'app/utils/alerts'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { getRefusalTx } from 'app/utils/tell-failure'
import { withoutDirectionMarks } from 'app/utils/text'
import { flow, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import { createOutgoing, type NewChat, type OutgoingMessage } from './outgoing-message'
import { outgoingQueue } from './outgoing-queue'
import { messageSender, type SendingStore } from './send-message'
import { emptyDraft } from './unsent-messages'

/** What the user sends, until the live database shows it. */
export const outboxActions = (self: SendingStore) => {
  const queue = outgoingQueue(self)
  const { find, change, isGone, until, isHeldUp } = queue
  const send = messageSender(self, queue)

  let hasResumed = false

  const fail = (message: OutgoingMessage, failure: Problem) => {
    const { _id, place, newChat } = message
    change(_id, { failure })
    if (self.placesOnScreen.includes(place)) return
    if (!newChat) return showGeneralAlert({ titleTx: 'directMessageScreen.waitsInChat' })
    // The inbox doesn't list its chat yet.
    showGeneralAlert({
      titleTx: getRefusalTx(failure) ?? 'directMessageScreen.firstNotSent',
      buttons: [
        { tx: 'common.cancel', style: 'cancel' },
        { tx: 'common.tryAgain', onPress: () => self.rootStore.directMessageStore.sendAgain(message) },
      ],
    })
  }

  /** It stays in the chat until the live database shows it. */
  const leaveToLive = flow(function* ({ _id, place }: OutgoingMessage): Flow {
    change(_id, { isSent: true })
    for (const { originalDMMessage } of self.getContext(place)?.chatListMessages ?? []) self.settle(originalDMMessage)
    yield until(() => isGone(_id) || !self.getContext(place)?.isLive)
    if (!isGone(_id)) void self.getDMContext(place) // for the inbox
  })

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
    if (result.kind === 'ok') void leaveToLive(message)
    else if (result.kind === 'stale' || !self.rootStore.userStore.isLoggedIn) self.outgoing.remove(message)
    else fail(message, result)
  })
  const start = (id: string) => {
    const work = deliver(id)
    void work.finally(beforeSignOut(() => (isHeldUp(id) ? undefined : work)))
  }

  return {
    /** Sends what is in the field. */
    sendDraft(place: string, newChat?: NewChat) {
      const { text, media } = self.drafts.get(place) ?? emptyDraft
      self.changeDraft(place, { ...emptyDraft, isMediaLost: false })
      const words = withoutDirectionMarks(text).trim() // as the server will have it
      if (!words && !media) return
      const type = media?.type.split('/')[0] ?? 'text'
      const written = { place, newChat, type, media, text: words, createdAt: new Date() }
      const message = createOutgoing(written, self.rootStore.userStore)
      self.outgoing.push(message)
      start(message._id)
    },
    sendAgain({ _id }: OutgoingMessage) {
      const message = find(_id)
      if (!message?.failure) return // pressed twice
      change(_id, { failure: undefined })
      start(_id)
    },
    /** What was on its way as the app ended. */
    resume() {
      if (hasResumed) return
      hasResumed = true
      for (const { _id, failure } of self.outgoing.slice()) if (!failure) start(_id)
    },
  }
}
