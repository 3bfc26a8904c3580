import type { ObjectType } from 'app/api/records/object-types'
import type { Result } from 'app/api/result'
import {
  applySnapshot,
  destroy,
  flow,
  getType,
  type Instance,
  type IStateTreeNode,
  toGenerator,
  types,
} from 'mobx-state-tree'
import { CommunityModel } from '../community-store/community'
import { callApiLatest, callApiOrSignOut, type Flow, type Stale, trackLatest } from '../helpers/call-api'
import { replaceItems } from '../helpers/lists'
import { loadPage, PaginationInfoModel } from '../helpers/pagination'
import { resolveIdentifiers } from '../helpers/resolve-identifiers'
import { loadUntilAnswered } from '../helpers/retry'
import { setters } from '../helpers/setters'
import { convertTextWithEntitiesLinks, type TextAndEntities } from '../records/text-entities/links'
import { UserActivityModel } from '../records/user-activity'
import { UserMediaModel } from '../records/user-media'
import { HomeFeedModel, type HomeTile } from './home-feed'
import { OwnApplauseModel } from './own-applause'
import { UnsentCommentsModel } from './unsent-comments'
import { type VideoContext, VideoContextModel } from './video-context'

const PAGE_SIZE = 7

type ViewedContent = ObjectType | 'home-tile' | 'direct-message'

type FeedAnswer = Result | Stale | undefined

const contextKey = (mediaId: string, routeKey: string) => `${mediaId}-${routeKey}`

export const ContentStoreModel = types
  .compose('ContentStore', UnsentCommentsModel, OwnApplauseModel)
  .props({
    /** The home feed's tile whose page is open. */
    currentTileId: types.maybe(types.string),
    homeFeed: types.optional(HomeFeedModel, {}),
    commentsObject: types.maybe(types.union(UserMediaModel, UserActivityModel)),
    /** Makes the home feed scroll to its top. */
    homeFeedScrollTop: false,
    recentActiveMedia: types.map(UserMediaModel),
    /** By route key: the media that plays on that screen. */
    playingMediaIds: types.map(types.string),
    // For all screens.
    videosPaused: false,
    videosMuted: true,
    /** The double-tapped media: its engagement bar on the focused screen applauds once. */
    applaudMediaId: types.maybe(types.string),
    tileCommunities: types.array(CommunityModel),
    homeFeedPaginationInfo: types.maybeNull(PaginationInfoModel),
    videoContextModels: types.map(VideoContextModel),
  })
  .views((self) => ({
    playingMediaId: (routeKey: string) => self.playingMediaIds.get(routeKey) ?? '',
    get isHomeFeedLoading() {
      return self.homeFeedPaginationInfo?.isLoading ?? false
    },
    get isEndOfFeed() {
      return self.homeFeedPaginationInfo?.isEndOfFeed ?? false
    },
    get currentTile() {
      return self.currentTileId ? self.homeFeed.getHomeTile(self.currentTileId) : null
    },
    /** Adds link entities for URLs with an accepted domain. */
    makeTextWithEntities(content: TextAndEntities): TextAndEntities {
      return convertTextWithEntitiesLinks(content, self.rootStore.featureFlagStore.acceptedLinkDomains())
    },
  }))
  .actions((self) => ({
    ...setters(self, 'homeFeedScrollTop', 'videosPaused', 'videosMuted', 'applaudMediaId'),

    fetchHomeFeedMore: flow(function* (): Flow<FeedAnswer> {
      if (!self.homeFeedPaginationInfo) return
      return yield* loadPage(self.homeFeedPaginationInfo, {
        *load({ limit, offset }) {
          const result = yield* callApiOrSignOut(self, (api) => api.fetchHomeFeedMore(limit, offset))
          if (result.kind !== 'ok') return result
          const { content } = result.feed
          return { ...result, pagination: { isEndOfFeed: !content?.length, totalCount: 0 } }
        },
        show: ({ feed }, put) => put(self.homeFeed.content, feed.content ?? []),
      })
    }),

    setCurrentTile({ id }: Pick<HomeTile, 'id'>) {
      self.currentTileId = id
      self.tileCommunities.clear()
    },
    clearCurrentTile() {
      self.currentTileId = undefined
    },
    fetchTileCommunities: flow(function* (communityIds: string[]): Flow<Result | Stale> {
      const result = yield* callApiLatest(
        self,
        'tile communities',
        (api) => api.fetchCommunities(communityIds),
        () => self.currentTileId,
      )
      if (result.kind === 'ok') replaceItems(self.tileCommunities, result.communities)
      return result
    }),

    setUserContentViewed(type?: ViewedContent | null, id?: string | null) {
      if (type && id) void self.environment.api.setUserContentViewed(type, id)
    },
    clearCommentsObject() {
      self.commentsObject = undefined
    },
    clearRecentActiveMedia: () => self.recentActiveMedia.clear(),

    setPlayingMediaId(routeKey: string, mediaId: string | null) {
      if (mediaId === null) self.playingMediaIds.delete(routeKey)
      else self.playingMediaIds.set(routeKey, mediaId)
    },
    getOrCreateVideoContextModel(
      mediaId: string,
      routeKey: string,
      size?: { width?: number | null; height?: number | null },
    ): VideoContext {
      const key = contextKey(mediaId, routeKey)
      if (!self.videoContextModels.has(key)) self.videoContextModels.set(key, { id: mediaId, routeKey, ...size })
      return self.videoContextModels.get(key) as VideoContext
    },
    removeVideoContextModel: (mediaId: string, routeKey: string) =>
      self.videoContextModels.delete(contextKey(mediaId, routeKey)),

    /** Reloads all copies of the post, except in searches, recommendations and events, whose posts have other types. */
    refreshUserMedia(id: string) {
      const copies = resolveIdentifiers(UserMediaModel, self.rootStore, id)
      for (const post of copies) if (getType(post) === UserMediaModel) void post.fetchObject()
    },
    removeChild: (child: IStateTreeNode) => destroy(child),
  }))
  .actions((self) => ({
    /** Loads the first posts and everything above them, then the next page. */
    fetchHomeFeed: flow(function* (): Flow<FeedAnswer> {
      const pages = self.homeFeedPaginationInfo ?? PaginationInfoModel.create({ limit: PAGE_SIZE })
      self.homeFeedPaginationInfo = pages
      const { gameStore } = self.rootStore
      if (gameStore.gameStoreSetupDone && !gameStore.games.length) void gameStore.getGames() // their first load failed
      const isNewest = trackLatest(self, 'friend activity')
      const result = yield* loadPage(pages, {
        refresh: true,
        isSearch: true,
        *load() {
          const result = yield* callApiOrSignOut(self, (api) => api.fetchHomeFeed())
          return result.kind === 'ok' ? { ...result, pagination: null } : result
        },
        show({ feed }, put) {
          self.homeFeed.replaceTiles(feed)
          if (isNewest()) self.homeFeed.replaceActivity(feed)
          put(self.homeFeed.content, feed.content ?? [])
        },
      })
      if (result?.kind !== 'ok') {
        if (self.homeFeed.content.length) pages.hasFailed = false // more posts can still load after these
        return result
      }
      pages.setOffset(0)
      const more = yield* toGenerator(self.fetchHomeFeedMore())
      return more ?? result
    }),
    /** Reloads only friends' activity: the posts stay in place. */
    fetchFriendActivity: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'friend activity', (api) => api.fetchHomeFeed())
      if (result.kind === 'ok') self.homeFeed.replaceActivity(result.feed)
      return result
    }),
  }))
  .actions((self) => ({
    async afterReturn(): Promise<void> {
      if (!self.homeFeedPaginationInfo) return
      if (self.homeFeed.content.length) await loadUntilAnswered(self, 'friend activity', self.fetchFriendActivity)
      else await self.fetchHomeFeed()
    },
    clearUserData() {
      self.draftSources.clear()
      self.outgoingComments.clear()
      self.ownApplause.clear()
      applySnapshot(self, {})
    },
  }))

export interface ContentStore extends Instance<typeof ContentStoreModel> {}
