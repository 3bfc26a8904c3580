import type { DMRecord } from 'app/api/records/direct-messages'
import type { OutgoingMessage } from './outgoing-message'
import type { SendingStore } from './send-message'
import { SLACK_MILLIS } from './send-once'

interface TakenBack extends OutgoingMessage {
  takenBackAt: number
}

/** Finds out which messages have arrived, by what the live database shows. */
export const settleActions = (self: SendingStore) => {
  /** Uploads that may have reached the server before they were taken back. */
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

    const left = self.outgoing.filter((one) => (one.isSent || one.isUncertain) && mayBe(one))
    return {
      // The server may have changed the words of one that it has.
      arrived: left.find(hasWords) ?? left.find(({ isSent }) => isSent),
      unwanted: takenBack.find(
        (one) =>
          mayBe(one) &&
          hasWords(one) &&
          (one.media?.width || null) === (record.width_original || null) &&
          time < one.takenBackAt + SLACK_MILLIS,
      ),
    }
  }

  return {
    /** The live database shows a new message. */
    settle(record: DMRecord) {
      const { arrived, unwanted } = findArrived(record)
      if (arrived) self.outgoing.remove(arrived)
      else if (unwanted) {
        takenBack = takenBack.filter((one) => one !== unwanted)
        void self.getContext(unwanted.place)?.removeDM(record.id)
      }
    },
    takeBack({ _id }: OutgoingMessage) {
      const message = self.outgoing.find((one) => one._id === _id)
      if (!message) return
      const { media, isUncertain, progress } = message
      if (media && isUncertain && progress === 1) takenBack.push({ ...message, takenBackAt: Date.now() })
      self.takeBackMessage(message)
    },
    /** It is sent once more: whichever arrives is wanted. */
    forgetTakenBack(uri?: string) {
      takenBack = takenBack.filter(({ media }) => media?.uri !== uri)
    },
  }
}
