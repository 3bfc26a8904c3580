import type { HomeTileRecord } from 'app/api/records/home-feed'
import type { UserMediaRecord } from 'app/api/records/posts'
import { convertTextWithEntitiesLinks, type TextAndEntities } from 'app/utils/text-entities/links'
import { cast, flow, type Instance, types } from 'mobx-state-tree'
import { askOrSignOut, type Flow } from '../helpers/ask'
import { replaceItems } from '../helpers/lists'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { LobbyModel } from '../lobby-store/lobby'

const HomeFeedModel = types.model('HomeFeed', {
  /** The lobbies in which friends are. */
  friendActivity: types.array(LobbyModel),
})

export const ContentStoreModel = types
  .model('ContentStore', {
    homeFeed: types.optional(HomeFeedModel, {}),
    /** Asks the home feed to return to its top. */
    homeFeedScrollTop: false,
    /** The tile of the home feed whose page is open. */
    currentTile: types.frozen<HomeTileRecord | undefined>(),
    recentActiveMedia: types.map(types.frozen<UserMediaRecord>()),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** The same text with links on the addresses in it that lead to accepted domains. */
    makeTextWithEntities(content: TextAndEntities): TextAndEntities {
      return convertTextWithEntitiesLinks(content, self.rootStore.featureFlagStore.acceptedLinkDomains())
    },
  }))
  .actions((self) => ({
    ...setters(self, 'homeFeedScrollTop'),
    clearRecentActiveMedia: () => self.recentActiveMedia.clear(),
    fetchHomeFeed: flow(function* (): Flow {
      const result = yield* askOrSignOut(self, (api) => api.fetchHomeFeed())
      if (result.kind === 'ok') replaceItems(self.homeFeed.friendActivity, result.feed.friendActivity ?? [])
    }),
    clearUserData() {
      self.homeFeed = cast({})
    },
  }))

export interface ContentStore extends Instance<typeof ContentStoreModel> {}
