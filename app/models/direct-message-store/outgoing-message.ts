import type { MediaFile } from 'app/api/families/direct-messages'
import type { Problem } from 'app/api/result'
import { randomId } from 'app/platform/random-id'
import type { ListedMessage } from './dm-message'

/** The people of a conversation that its first message creates. */
export interface NewChat {
  userIds: string[]
  isAdminSupport: boolean
}

/** What a message is, from the moment in which it is sent. */
interface Written {
  /** The conversation's id, or what stands for a new one. */
  place: string
  newChat?: NewChat
  text: string
  /** As the live database will have it: "text", "image" or "video". */
  type: string
  /** Null for a text, and for what was lost as the app ended. */
  media: MediaFile | null
  createdAt: Date
}

/**
 * A message from the press on "Send" until the live database shows it: it waits for its turn, is on its way, and has then
 * reached the server or failed. It is replaced when it changes, as all in the chat list; `_id` stays: it is also the key
 * that the message is sent with, however often, and by which the live database's copy takes its place.
 */
export interface OutgoingMessage extends ListedMessage, Written {
  originalDMMessage?: undefined
  createdAt: Date
  /** How much of an upload has left, from 0 to 1. */
  progress?: number
  /** A text went past this upload: later ones don't wait for it. */
  isPassed?: boolean
  /** The server has it. */
  isSent?: boolean
  /** It waits for the user, and what was written after it waits, too. */
  failure?: Problem
}

export const isOutgoing = (message: ListedMessage): message is OutgoingMessage => !message.originalDMMessage

export const isUpload = ({ type }: OutgoingMessage) => type !== 'text'
/** Nobody can send it any more. */
export const isLost = (message: OutgoingMessage) => isUpload(message) && !message.media

interface Sender {
  id?: string | null
  username?: string | null
  profilePictureUrl?: string | null
}

export const createOutgoing = (written: Written, { id, username, profilePictureUrl }: Sender): OutgoingMessage => {
  const { type, media } = written
  return {
    _id: randomId(),
    user: { _id: id ?? '', avatar: profilePictureUrl ?? '', username: username ?? null },
    image: (type === 'image' && media?.uri) || false,
    video: (type === 'video' && media?.uri) || false,
    thumbnail_img_url: null,
    archived: false,
    width_original: media?.width ?? null,
    height_original: media?.height ?? null,
    shared_user_media_id: null,
    ...written,
  }
}
