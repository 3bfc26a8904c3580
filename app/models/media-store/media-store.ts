import type { Api } from 'app/api/api'
import type { NewPost } from 'app/api/new-post'
import type { ServerDrivenNode } from 'app/api/records/server-driven-ui'
import type { ShareObject } from 'app/api/records/share-object'
import { isUnanswered } from 'app/api/result'
import { openNativeShareSheetForUrl } from 'app/utils/native-share'
import { withoutDirectionMarks } from 'app/utils/text'
import { wait } from 'app/utils/wait'
import { flow, type Instance, isAlive, types } from 'mobx-state-tree'
import { SHARE_OBJECT_BOTTOMSHEET } from '../bottom-sheet-store/bottom-sheet-store'
import { askLatest } from '../helpers/ask'
import { change } from '../helpers/change'
import { fits } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { TextWithEntitiesModel } from '../records/text-with-entities'
import { UserMediaModel, type UserMediaSnapshot } from '../records/user-media'
import { findArrived, findAttempt, findPosted, nextAttempt } from './unanswered-post'
import { type UnsentPost, UnsentPostsModel } from './unsent-posts'

/** By then the server has measured an upload itself. */
const DIMENSIONS_KEPT_MILLIS = 300_000

/** A post in the media of an event. */
export const EventUserMediaModel = UserMediaModel.named('EventUserMediaModel')

const MediaDimensionsModel = types.model('MediaDimensions', {
  width: types.maybeNull(types.number),
  height: types.maybeNull(types.number),
})

type PostChanges = Parameters<Api['updateUserMedia']>[1]
type Tags = Parameters<Api['setupUserMediaTags']>[1]

export const MediaStoreModel = UnsentPostsModel.named('MediaStore')
  .props({
    /** The media of all events; each event keeps references into it. */
    media: types.map(EventUserMediaModel),
    /** The size of what was picked, by post, until the server knows it. */
    mediaDimensions: types.map(MediaDimensionsModel),
    createPostScreenTextWithEntities: types.optional(TextWithEntitiesModel, {}),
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
      if (post.id && fits(EventUserMediaModel, post)) self.media.put(post)
    },
    removeMedia: (id: string) => self.media.delete(id),
    /** Whether a post can embed the URL. It changes nothing, and its field asks again by itself. */
    validateExternalMediaUrl: flow(function* (url: string) {
      return yield* change(self, (api) => api.validateUserMediaExternalUrl(url), 'unknown')
    }),

    /** Repeated after an attempt without an answer, it first looks whether the server has the post. */
    postMedia: flow(function* (draft: NewPost) {
      const earlier = findAttempt(draft, self.unansweredPosts)
      const attempt = nextAttempt(draft, earlier)
      const underWay = { ...attempt, until: 0 }
      self.unansweredPosts.unshift(underWay) // saved: the app may end before the answer
      const posted = earlier ? yield* findPosted(self, draft, attempt) : null
      const result = posted ?? (yield* change(self, (api) => api.postMedia(draft), 'unknown'))
      if (result.kind === 'stale') return result
      self.unansweredPosts.remove(underWay)
      if (earlier) self.unansweredPosts.remove(earlier)
      if (result.kind !== 'ok' && (posted || isUnanswered(result))) self.unansweredPosts.push(attempt)
      if (result.kind !== 'ok' || !result.mediaFileObject.id) return result
      const { id } = result.mediaFileObject
      self.mediaDimensions.set(id, { width: draft.file?.width ?? null, height: draft.file?.height ?? null })
      void wait(DIMENSIONS_KEPT_MILLIS).then(() => isAlive(self) && self.removeMediaDimensions(id))
      return result
    }),
    /**
     * What has arrived though its answer was lost only needs its tags, and what was corrected since: offered again, it
     * would be rewritten. Hands back those posts.
     */
    settleUnsentPosts: flow(function* () {
      const settled: UnsentPost[] = []
      for (const post of self.waitingPosts) {
        const { draft, editedId, uploaded } = post
        const { communityId: community_id, groupId: group_id, tags, text, text_entities } = draft
        const attempt = self.unansweredPosts.find(({ page }) => page === draft.page)
        if (editedId || !(uploaded || attempt)) continue
        const arrived = attempt && !uploaded ? yield* findArrived(self, { community_id, group_id }, attempt) : null
        const found = arrived?.kind === 'ok' ? arrived.mediaFileObject : null
        const sent = uploaded ? { id: uploaded.id, text: uploaded.draft.text } : found
        if (!sent?.id) continue
        const { id } = sent
        if (withoutDirectionMarks(text) !== withoutDirectionMarks(sent.text ?? '')) {
          const saved = yield* change(self, (api) => api.updateUserMedia(id, { text, text_entities }), 'repeat')
          if (saved.kind === 'stale') break
          if (isUnanswered(saved)) continue
        }
        const { people: users, ...others } = tags
        const result = yield* change(self, (api) => api.setupUserMediaTags(id, { users, ...others }), 'repeat')
        if (result.kind === 'stale') break
        if (isUnanswered(result)) continue
        self.removeUnsentPost(draft.page)
        settled.push(post)
      }
      return settled
    }),
    updateUserMedia: flow(function* (id: string, changes: PostChanges) {
      const result = yield* change(self, (api) => api.updateUserMedia(id, changes), 'repeat')
      self.rootStore.contentStore.refreshUserMedia(id) // also after a failure: what shows is the server's state
      return result
    }),
    setupUserMediaTags: flow(function* (id: string, tags: Tags) {
      const result = yield* change(self, (api) => api.setupUserMediaTags(id, tags), 'repeat')
      if (result.kind !== 'ok') return result
      // Those of an earlier try would replace them at the next start.
      for (const { draft } of self.unsentPosts.filter(({ uploaded }) => uploaded?.id === id))
        self.removeUnsentPost(draft.page)
      self.rootStore.contentStore.refreshUserMedia(id)
      return result
    }),

    fetchSDUIForShareObject: flow(function* ({ share_type, data }: ShareObject) {
      if (share_type !== 'match-details') return null
      self.shareObjectSDUI = null
      const { game_id, user_id, match_stats_id } = data
      const result = yield* askLatest(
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
      self.createPostScreenTextWithEntities.clear()
      self.shareObject = null
      self.unansweredPosts.clear()
      self.unsentPosts.clear()
      self.heldPages.clear()
    },
  }))
  .actions((self) => ({
    loadForUser: () => self.settleUnsentPosts(),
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
