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
 * - "saved": the app ended before there was an answer. It is sent again at the start.
 * - "waiting": for its turn, then for its answer.
 * - "passed": the same for an upload that later texts no longer wait for.
 * - "sent": the server has it, the live database doesn't show it yet.
 * - "failed": the user decides, and what was written after it waits, too.
 */
type State = 'saved' | 'waiting' | 'passed' | 'sent' | 'failed'

/**
 * A message from the press on "Send" until the live database shows it. It is replaced when it changes, as all in the chat
 * list; `_id` stays, and is the key that it is sent with, however often.
 */
export interface OutgoingMessage extends ListedMessage, Written {
  originalDMMessage?: undefined
  createdAt: Date
  state: State
  /** Why it has failed. */
  failure?: Problem
  /** How much of an upload has left, from 0 to 1. */
  progress?: number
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
    state: 'waiting',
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
