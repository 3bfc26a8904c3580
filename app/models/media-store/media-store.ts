import type { Api } from 'app/api/api'
import type { NewPost } from 'app/api/new-post'
import type { ServerDrivenNode } from 'app/api/records/server-driven-ui'
import type { ShareObject } from 'app/api/records/share-object'
import { openNativeShareSheetForUrl } from 'app/dialogs/native-share'
import { wait } from 'app/utils/wait'
import { flow, type Instance, isAlive, types } from 'mobx-state-tree'
import { SHARE_OBJECT_BOTTOMSHEET } from '../bottom-sheet-store/bottom-sheet-store'
import { callApi, callApiLatest, send } from '../helpers/call-api'
import { isValid } from '../helpers/lists'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { UserMediaModel, type UserMediaSnapshot } from '../records/user-media'
import { resumingActions } from './resume-posts'
import { sendingActions } from './send-post'
import { UnsentPostsModel } from './unsent-posts'

/** How long an upload's dimensions are kept: after that, the server has measured it. */
const DIMENSIONS_KEPT_MILLIS = 300_000

/** A post in the media of an event. */
export const EventUserMediaModel = UserMediaModel.named('EventUserMediaModel')

const MediaDimensionsModel = types.model('MediaDimensions', {
  width: types.maybeNull(types.number),
  height: types.maybeNull(types.number),
})

type PostChanges = Parameters<Api['updateUserMedia']>[1]
type Tags = Parameters<Api['setupUserMediaTags']>[1]

const MediaRequestsModel = UnsentPostsModel.named('MediaStore')
  .props({
    /** The media of all events; each event keeps references into it. */
    media: types.map(EventUserMediaModel),
    /** Size of the picked media by post, until the server knows it. */
    mediaDimensions: types.map(MediaDimensionsModel),
  })
  .volatile(() => ({
    /** What the share sheet shows. */
    shareObject: null as ShareObject | null,
    /** The card of a shared match. */
    shareObjectSDUI: null as ServerDrivenNode | null,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    removeMediaDimensions: (id: string) => self.mediaDimensions.delete(id),
  }))
  .actions((self) => ({
    addMedia(post: UserMediaSnapshot) {
      if (post.id && isValid(EventUserMediaModel, post)) self.media.put(post)
    },
    removeMedia: (id: string) => self.media.delete(id),
    /** Whether a post can embed the URL. Needs no retry here: the input field repeats the check. */
    validateExternalMediaUrl: (url: string) => send(callApi(self, (api) => api.validateUserMediaExternalUrl(url))),

    postMedia: flow(function* (draft: NewPost) {
      const result = yield* callApi(self, (api) => api.postMedia(draft))
      if (result.kind !== 'ok' || !result.mediaFileObject.id) return result
      const { id } = result.mediaFileObject
      self.mediaDimensions.set(id, { width: draft.file?.width ?? null, height: draft.file?.height ?? null })
      void wait(DIMENSIONS_KEPT_MILLIS).then(() => isAlive(self) && self.removeMediaDimensions(id))
      return result
    }),
    updateUserMedia: flow(function* (id: string, changes: PostChanges, key?: string) {
      const result = yield* callApi(self, (api) => api.updateUserMedia(id, changes, key))
      self.rootStore.contentStore.refreshUserMedia(id) // even after a failure, to show the server's state
      return result
    }),
    setupUserMediaTags: flow(function* (id: string, tags: Tags, key?: string) {
      const result = yield* callApi(self, (api) => api.setupUserMediaTags(id, tags, key))
      if (result.kind !== 'ok') return result
      // Tags still waiting to be sent for this post would replace the new ones.
      for (const post of self.unsentPosts.filter((one) => one.id === id && one.state === 'interrupted'))
        self.forgetPost(post)
      self.rootStore.contentStore.refreshUserMedia(id)
      return result
    }),

    fetchSDUIForShareObject: flow(function* ({ share_type, data }: ShareObject) {
      if (share_type !== 'match-details') return null
      self.shareObjectSDUI = null
      const { game_id, user_id, match_stats_id } = data
      const result = yield* callApiLatest(
        self,
        'shared match',
        (api) => api.fetchServerDrivenMatchDetailsPost(game_id ?? '', user_id ?? '', match_stats_id ?? ''),
        () => self.shareObject,
      )
      if (result.kind === 'ok') self.shareObjectSDUI = result.data
      return result
    }),
    setShareObject(shareObject: ShareObject) {
      self.shareObjectSDUI = null
      self.shareObject = shareObject
    },
    clearShareObject() {
      self.shareObject = null
    },
    clearUserData() {
      self.media.clear()
      self.shareObject = null
      for (const post of self.unsentPosts.slice()) self.forgetPost(post)
    },
  }))

export interface MediaRequests extends Instance<typeof MediaRequestsModel> {}

export const MediaStoreModel = MediaRequestsModel.actions(sendingActions)
  .actions(resumingActions)
  .actions((self) => ({
    loadForUser: () => loadUntilAnswered(self, 'interrupted posts', self.resumePosts),
    async share(shareObject: ShareObject): Promise<void> {
      const { bottomSheetStore, featureFlagStore, navigationStore } = self.rootStore
      if (featureFlagStore.useNewShareSheet) {
        self.setShareObject(shareObject)
        bottomSheetStore.openSheet(SHARE_OBJECT_BOTTOMSHEET)
        return
      }
      const url = await navigationStore.getDynamicLinkForShareObject(shareObject)
      openNativeShareSheetForUrl({ url }, self.environment.api)
    },
  }))

export interface MediaStore extends Instance<typeof MediaStoreModel> {}
