import type { MediaFile } from 'app/api/families/direct-messages'
import type { Problem } from 'app/api/result'
import { randomId } from 'app/platform/random-id'
import type { ListedMessage } from './dm-message'

/** A conversation that the first message will create. */
export interface NewChat {
  userIds: string[]
  isAdminSupport: boolean
}

/** The message as the user wrote it. */
interface Written {
  /** The conversation's id, or `placeOf` a new one. */
  place: string
  newChat?: NewChat
  text: string
  /** "text", "image" or "video", as in the live database. */
  type: string
  /** Null for a text, and for media lost when the app closed. */
  media: MediaFile | null
  createdAt: Date
}

/**
 * - "saved": restored after a restart. `afterUserSet` sends it again, or reports it as failed.
 * - "waiting": waits for its turn, then for the response.
 * - "passed": an upload that is still waiting, but no longer blocks later texts.
 * - "sent": the server has it, but it hasn't arrived through the live database yet.
 * - "failed": waits for the user to retry or cancel. Blocks later messages, but texts may overtake an upload.
 */
type State = 'saved' | 'waiting' | 'passed' | 'sent' | 'failed'

/**
 * A message between the press on "Send" and its arrival through the live database. Immutable, like everything in the
 * chat list: a change replaces it. `_id` stays the same, and is the idempotency key of every attempt.
 */
export interface OutgoingMessage extends ListedMessage, Written {
  originalDMMessage?: undefined
  createdAt: Date
  state: State
  failure?: Problem
  /** Upload progress, from 0 to 1. */
  progress?: number
}

export const isOutgoing = (message: ListedMessage): message is OutgoingMessage => !message.originalDMMessage

export const isUpload = ({ type }: OutgoingMessage) => type !== 'text'
/** Its file is gone, so it can't be sent any more. */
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
