import type { DMRecord } from 'app/api/records/direct-messages'
import type { OutgoingMessage } from './outgoing-message'
import type { SendingStore } from './send-message'
import { SLACK_MILLIS } from './send-once'

interface TakenBack extends OutgoingMessage {
  takenBackAt: number
}

/** The server's clock is known to the second. */
const CLOCK_ERROR = 2000

/** Finds out which messages have arrived, by what the live database shows. */
export const settleActions = (self: SendingStore) => {
  /** What may have reached the server before it was taken back. */
  let takenBack: TakenBack[] = []

  const findArrived = (record: DMRecord) => {
    const time = self.environment.api.toDeviceTime(new Date(record.created_at ?? 0))
    const mayBe = (one: OutgoingMessage) =>
      one.place === record.direct_messages_context_id &&
      one.user._id === record.user_id &&
      one.type === record.type &&
      !one.lookalikes?.includes(record.id) &&
      time > one.createdAt.getTime() - SLACK_MILLIS
    const hasWords = ({ text }: OutgoingMessage) => text === (record.text ?? '')

    const unwanted = takenBack.find(
      (one) =>
        mayBe(one) &&
        hasWords(one) &&
        (one.media?.width || null) === (record.width_original || null) &&
        // Only of an upload the server may make a message later: the same words are from another device.
        time < one.takenBackAt + (one.media ? SLACK_MILLIS : CLOCK_ERROR),
    )
    /** What was sent instead of it: nothing arrives before it was written, nor before it has left. */
    const isTooEarlyFor = ({ createdAt, media, isSent, progress }: OutgoingMessage) =>
      time < createdAt.getTime() || (!!media && !isSent && progress !== 1)
    const arrived = self.outgoing.find(
      (one) => (one.isSent || one.isUncertain) && mayBe(one) && hasWords(one) && !(unwanted && isTooEarlyFor(one)),
    )
    return { arrived, unwanted }
  }

  return {
    /** The live database shows a new message. */
    settle(record: DMRecord) {
      const { arrived, unwanted } = findArrived(record)
      if (arrived) {
        // So have those that the server had before it, though it may have changed their words.
        const isShown = (one: OutgoingMessage, at: number) =>
          one.isSent && one.place === arrived.place && at < self.outgoing.indexOf(arrived)
        self.outgoing.replace(self.outgoing.filter((one, at) => one !== arrived && !isShown(one, at)))
      } else if (unwanted) {
        takenBack = takenBack.filter((one) => one !== unwanted)
        void self.getContext(unwanted.place)?.removeDM(record.id)
      }
    },
    takeBack({ _id }: OutgoingMessage) {
      const message = self.outgoing.find((one) => one._id === _id)
      if (!message) return
      const { media, isUncertain, progress } = message
      if (isUncertain && (!media || progress === 1)) takenBack.push({ ...message, takenBackAt: Date.now() })
      self.takeBackMessage(message)
    },
    /** It is sent once more: whichever arrives is wanted. Returns what is known of a text that may have arrived. */
    wantAgain({ place, text, media }: Pick<OutgoingMessage, 'place' | 'text' | 'media'>): Partial<OutgoingMessage> {
      const isSame = (one: TakenBack) =>
        media ? one.media?.uri === media.uri : !one.media && one.place === place && one.text === text
      const earlier = takenBack.find(isSame)
      takenBack = takenBack.filter((one) => !isSame(one))
      if (!earlier || media) return {}
      const { isUncertain, lookalikes, createdAt } = earlier
      return { isUncertain, lookalikes, createdAt }
    },
  }
}
