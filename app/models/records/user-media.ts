import type { Api } from 'app/api/api'
import { ObjectTypes } from 'app/api/records/object-types'
import type { MediaTagRecord, PosterRecord } from 'app/api/records/posts'
import type { ServerDrivenNode } from 'app/api/records/server-driven-ui'
import type { Result } from 'app/api/result'
import { applySnapshot, flow, getType, type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, okIfGone, type Stale } from '../helpers/call-api'
import { safeNumber, safeServerDate, safeString } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { absentOr, boolean, firstFit, listOf, number, orNull, plainModel, record, text } from '../helpers/plain-model'
import { removeEverywhere, removeFromHolder } from '../helpers/remove-everywhere'
import { loadUntilAnswered } from '../helpers/retry'
import { TextEntitiesModel } from './text-with-entities'
import { TolvaObjectModel } from './tolva-object'

export interface MediaTag extends Omit<MediaTagRecord, 'approvalSate'> {
  /** The server's spelling. Any string, since later versions may add values. */
  approvalSate?: string
}

const tag = record<MediaTag>({
  id: text,
  name: text,
  img_url: absentOr(text),
  approvalSate: absentOr(text),
  modUserId: absentOr(text),
  modProfilePicUrl: absentOr(text),
})
const tags = absentOr(listOf(tag))
const MediaTagsModel = plainModel('MediaTags', record({ games: tags, users: tags, communities: tags, events: tags }))

const EventShareModel = types.model('EventShareModel', {
  id: types.string,
  name: safeString(),
  start_timestamp: safeServerDate(),
  end_timestamp: safeServerDate(),
  gameName: safeString(),
  img_url: safeString(),
})

const PosterModel = plainModel(
  'Poster',
  record<Omit<PosterRecord, 'verified'> & { verified: boolean | number | null }>({
    user_id: absentOr(text),
    community_id: absentOr(text),
    name: text,
    imgUrl: text,
    verified: orNull(firstFit<boolean | number>(boolean, number), false),
  }),
)

const toSeconds = (milliseconds: number | null) => (milliseconds === null ? null : milliseconds / 1000)

/** A post. Its flags are 1 or 0. */
export const UserMediaModel = TolvaObjectModel.named('UserMedia')
  .props({
    objectType: types.optional(types.literal(ObjectTypes.user_media), ObjectTypes.user_media),
    community_id: types.maybeNull(types.string),
    group_id: safeString(null),
    /** One of `MediaType`, or a kind that this version doesn't know yet. */
    type: safeString('text'),
    text: safeString(null),
    text_entities: types.maybeNull(TextEntitiesModel),
    media_url: types.maybeNull(types.string),
    thumbnail_img_url: types.maybeNull(types.string),
    height_original: types.maybeNull(types.number),
    width_original: types.maybeNull(types.number),
    commenting_disabled: types.number,
    is_public: types.number,
    archived: types.number,
    flagged: safeNumber(),
    updated_at: safeServerDate(),
    created_at: safeServerDate(),
    poster: PosterModel,
    tags: types.maybe(MediaTagsModel),
    eventShare: types.maybeNull(EventShareModel),
    /** Parsed only when rendered: a broken card must not cost the feed the whole post. */
    serverDrivenUI: types.optional(types.maybeNull(types.frozen<ServerDrivenNode>()), {}),
    match_details_game_id: safeString(),
    match_details_user_id: safeString(),
    match_details_match_stats_id: safeString(),
    twitch_broadcaster_id: types.maybeNull(types.string),
    twitch_broadcaster_name: types.maybeNull(types.string),
    youtube_channel_id: safeString(),
    youtube_channel_name: safeString(),
    youtube_iframe_url: safeString(),
    youtube_original_url: safeString(),
    youtube_clip_start_time_milli: safeNumber(null),
    youtube_clip_end_time_milli: safeNumber(null),
  })
  .views((self) => ({
    /** In pixels, as far as they are known: the server measures a new upload only after a while. */
    get dimensions(): { width: number | null; height: number | null } {
      const picked = self.rootStore.mediaStore.mediaDimensions.get(self.id)
      return {
        width: self.width_original || (picked?.width ?? null),
        height: self.height_original || (picked?.height ?? null),
      }
    },
    /** The user's name and picture may be newer than those in their posts. */
    get author(): typeof self.poster {
      const { poster, rootStore } = self
      const { id, username, profilePictureUrl } = rootStore.userStore
      if (!id || poster.user_id !== id) return poster
      return { ...poster, name: username || poster.name, imgUrl: profilePictureUrl || poster.imgUrl }
    },
    get isUserTagged(): boolean {
      const { id } = self.rootStore.userStore
      return self.tags?.users?.some((user) => user.id === id) ?? false
    },
    get youTubeVideoData() {
      if (!self.youtube_iframe_url) return null
      return {
        youtubeEmbedUrl: self.youtube_iframe_url,
        startSeconds: toSeconds(self.youtube_clip_start_time_milli),
        endSeconds: toSeconds(self.youtube_clip_end_time_milli),
      }
    },
  }))
  .actions((self) => ({
    /** For a post that was deleted, here or elsewhere. */
    leaveAllLists() {
      const { id, rootStore } = self
      removeEverywhere(rootStore, UserMediaModel, id)
      rootStore.mediaStore.removeMedia(id)
    },
  }))
  .actions((self) => ({
    fetchUserMedia: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'post', (api) => api.fetchUserMediaObject(self.id))
      if (result.kind === 'ok' && isValid(getType(self), result.media)) applySnapshot(self, result.media)
      if (result.kind === 'not-found') self.leaveAllLists()
      return result
    }),
  }))
  .actions((self) => ({
    /** With retries: the post would keep its old text after an edit. */
    async fetchObject(): Promise<void> {
      await loadUntilAnswered(self, 'post', self.fetchUserMedia)
    },
  }))
  .actions((self) => ({
    updateUserMedia: flow(function* (changes: Parameters<Api['updateUserMedia']>[1]) {
      const result = yield* callApi(self, (api) => api.updateUserMedia(self.id, changes))
      if (result.kind !== 'stale') void self.fetchObject() // even after a failure, to show the server's state
      return result
    }),
    deleteUserMedia: flow(function* () {
      const result = yield* okIfGone(callApi(self, (api) => api.deleteUserMedia(self.id)))
      if (result.kind === 'ok') self.leaveAllLists()
      return result
    }),
    /** Removes the user's own tag and, with `removeFromList`, the post from the list that holds it. */
    rejectSelfUserMediaTag: flow(function* (removeFromList = false) {
      const { id, rootStore } = self
      const result = yield* okIfGone(callApi(self, (api) => api.rejectUserTaggedMedia(id)))
      if (result.kind !== 'ok') return result
      if (removeFromList) removeFromHolder(self)
      rootStore.contentStore.refreshUserMedia(id)
      return result
    }),
  }))
  .actions((self) => ({
    updateCommentingDisabled: (commenting_disabled: boolean | number) => self.updateUserMedia({ commenting_disabled }),
    updateIsPublic: (is_public: boolean | number) => self.updateUserMedia({ is_public }),
  }))

export interface UserMedia extends Instance<typeof UserMediaModel> {}
export interface UserMediaSnapshot extends SnapshotIn<typeof UserMediaModel> {}
