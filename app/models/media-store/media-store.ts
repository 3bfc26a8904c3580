import type { Api } from 'app/api/api'
import type { NewPost } from 'app/api/new-post'
import type { ServerDrivenNode } from 'app/api/records/server-driven-ui'
import type { ShareObject } from 'app/api/records/share-object'
import { isUnanswered } from 'app/api/result'
import { openNativeShareSheetForUrl } from 'app/utils/native-share'
import { wait } from 'app/utils/wait'
import { flow, type Instance, isAlive, types } from 'mobx-state-tree'
import { SHARE_OBJECT_BOTTOMSHEET } from '../bottom-sheet-store/bottom-sheet-store'
import { ask, askLatest, type Flow, type Store } from '../helpers/ask'
import { fits } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { TextWithEntitiesModel } from '../records/text-with-entities'
import { UserMediaModel, type UserMediaSnapshot } from '../records/user-media'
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

/** The id of a post whose answer was lost, if the server has it. */
function* findArrived(
  store: Store,
  { key, communityId: community_id, groupId: group_id }: UnsentPost['draft'],
): Flow<string | undefined> {
  const result = yield* ask(store, async (api) => {
    if (community_id) return api.fetchCommunityMedia({ community_id })
    if (!group_id) return api.fetchUserMedia({ user_id: store.rootStore.userStore.id ?? '' })
    const answer = await api.fetchGroupActivityFeed(group_id)
    return answer.kind === 'ok' ? { ...answer, data: { media: answer.data.feed } } : answer
  })
  return result.kind === 'ok' ? result.data.media.find((post) => key && post.key === key)?.id : undefined
}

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
      return yield* ask(self, (api) => api.validateUserMediaExternalUrl(url))
    }),

    postMedia: flow(function* (draft: NewPost) {
      const result = yield* ask(self, (api) => api.postMedia(draft))
      if (result.kind !== 'ok' || !result.mediaFileObject.id) return result
      const { id } = result.mediaFileObject
      self.mediaDimensions.set(id, { width: draft.file?.width ?? null, height: draft.file?.height ?? null })
      void wait(DIMENSIONS_KEPT_MILLIS).then(() => isAlive(self) && self.removeMediaDimensions(id))
      return result
    }),
    /**
     * What has arrived though its answer was lost only needs its tags, and what was corrected since: it isn't offered
     * again. Hands back those posts.
     */
    settleUnsentPosts: flow(function* () {
      const settled: UnsentPost[] = []
      for (const post of self.waitingPosts) {
        const { draft, editedId, uploaded } = post
        const id = editedId ? undefined : (uploaded?.id ?? (yield* findArrived(self, draft)))
        if (!id) continue
        if (!uploaded) self.keepUnsentPost({ ...post, uploaded: { id, draft } })
        const { text, text_entities, tags } = draft
        const { people: users, ...others } = tags
        const saved = yield* ask(self, (api) => api.updateUserMedia(id, { text, text_entities }))
        const result = isUnanswered(saved)
          ? saved
          : yield* ask(self, (api) => api.setupUserMediaTags(id, { users, ...others }))
        if (result.kind === 'stale') break
        if (isUnanswered(result)) continue
        self.removeUnsentPost(draft.page)
        settled.push(post)
      }
      return settled
    }),
    updateUserMedia: flow(function* (id: string, changes: PostChanges) {
      const result = yield* ask(self, (api) => api.updateUserMedia(id, changes))
      self.rootStore.contentStore.refreshUserMedia(id) // also after a failure: what shows is the server's state
      return result
    }),
    setupUserMediaTags: flow(function* (id: string, tags: Tags) {
      const result = yield* ask(self, (api) => api.setupUserMediaTags(id, tags))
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
