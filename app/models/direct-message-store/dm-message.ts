import { translate } from 'app/i18n/translate'
import { cast, flow, getParent, type Instance, types } from 'mobx-state-tree'
import { callApiLatest, type Flow } from '../helpers/call-api'
import { filledString, safeServerDate } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { UserMediaModel } from '../records/user-media'
import type { Conversation } from './direct-message-context'

/** A message as the chat list renders it. */
export interface ListedMessage {
  _id: string
  text: string
  createdAt: Date | null
  user: { _id: string; avatar: string; username: string | null }
  image: string | false
  video: string | false
  thumbnail_img_url: string | null
  archived: boolean | number
  width_original: number | null
  height_original: number | null
  shared_user_media_id: string | null
  /** Missing until the live database has it. */
  originalDMMessage?: DMMessage
}

export interface ChatListMessage extends ListedMessage {
  originalDMMessage: DMMessage
}

const plainTypes = ['text', 'image', 'video']

/** A message as the live database holds it. */
export const DMMessageModel = types
  .model('DMMessage', {
    id: types.identifier,
    user_id: types.string,
    direct_messages_context_id: types.string,
    /** "text", "image", "video", or the kind of a shared object. */
    type: types.string,
    media_url: types.maybeNull(types.string),
    thumbnail_img_url: types.maybeNull(types.string),
    text: filledString(),
    /** The sender's picture at the time of sending. */
    profilePicUrl: filledString(),
    /** Removed by its sender. */
    archived: types.optional(types.union(types.boolean, types.number), false, [undefined, null]),
    created_at: safeServerDate(),
    updated_at: safeServerDate(),
    width_original: types.maybeNull(types.number),
    height_original: types.maybeNull(types.number),
    shared_user_media_id: types.maybeNull(types.string),
    /** The idempotency key that the message was sent with. */
    key: types.maybeNull(types.string),
    /** Not from the live database: see `fetchUserMediaObject`. */
    sharedUserMedia: types.maybe(UserMediaModel),
  })
  .volatile(() => ({
    loadingSharedUserMedia: false,
    sharedUserMediaNoContent: false,
    errorLoadingSharedUserMedia: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get hasUserMediaContent() {
      return !plainTypes.includes(self.type)
    },
  }))
  .views((self) => ({
    /** Stays the same object until the message changes, so that the chat list re-renders only changed rows. */
    get chatListMessage(): ChatListMessage {
      const isVideo = self.type === 'video'
      return {
        _id: self.id,
        text: self.archived ? translate('directMessageScreen.messageRemovedText') : self.text,
        createdAt: self.created_at,
        user: { _id: self.user_id, avatar: self.profilePicUrl, username: getSenderName(self as DMMessage) },
        image: (self.type === 'image' && self.media_url) || false,
        video: (isVideo && self.media_url) || false,
        thumbnail_img_url: isVideo ? self.thumbnail_img_url : null,
        archived: self.archived,
        width_original: self.width_original,
        height_original: self.height_original,
        shared_user_media_id: self.shared_user_media_id,
        originalDMMessage: self as DMMessage,
      }
    },
  }))
  .actions((self) => ({
    /** Loads the post, event or match shared in the message. */
    fetchUserMediaObject: flow(function* (): Flow {
      self.loadingSharedUserMedia = true
      const result = yield* callApiLatest(self, 'media', (api) =>
        api.getDMsByID(self.direct_messages_context_id, [self.id]),
      )
      if (result.kind === 'stale') return
      const userMedia = result.kind === 'ok' && result.dms[0]?.userMedia
      if (result.kind !== 'ok' || !result.dms[0]) self.errorLoadingSharedUserMedia = true
      else if (!userMedia) self.sharedUserMediaNoContent = true
      else if (isValid(UserMediaModel, userMedia)) self.sharedUserMedia = cast(userMedia)
      else self.errorLoadingSharedUserMedia = true
      self.loadingSharedUserMedia = false
    }),
  }))
  .actions((self) => ({
    afterAttach() {
      if (self.hasUserMediaContent && !self.archived) void self.fetchUserMediaObject()
    },
  }))

export interface DMMessage extends Instance<typeof DMMessageModel> {}

/**
 * Null if the sender has left the conversation. Reads the conversation through the message's parent: with a look-up by
 * id, removing the conversation would re-render all its messages.
 */
const getSenderName = (message: DMMessage): string | null =>
  getParent<Conversation>(message, 2).users.get(message.user_id)?.username ?? null
