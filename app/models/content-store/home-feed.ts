import type { HomeFeedRecord } from 'app/api/records/home-feed'
import type { LFGEventRecord } from 'app/api/records/lfg'
import { destroy, type Instance, type IStateTreeNode, types } from 'mobx-state-tree'
import { filledString, safeArray, safeNumber, safeServerDate } from '../helpers/fields'
import { replaceItems } from '../helpers/lists'
import { withRootStore } from '../helpers/with-root-store'
import { LobbyModel } from '../lobby-store/lobby'
import { type UserMedia, UserMediaModel } from '../records/user-media'

const text = types.maybeNull(types.string)

/** An editorial tile of the home feed. */
export const HomeTileModel = types.model('HomeTile', {
  id: types.identifier,
  title: types.string,
  tileImage: text,
  /** Markdown. */
  content: text,
  /** "markdown", "communityDiscover", or a kind that this version doesn't know yet. */
  contentType: filledString('markdown'),
  /** "small", "medium", "large", or newer than this version. */
  tileSize: filledString('large'),
  subHeader: text,
  tileTitle: text,
  tileSubHeader: text,
  tileTextColor: text,
  tileTextVerticalAlign: types.maybe(types.string),
  bubbleText: text,
  bubbleColor: text,
  bubbleTextColor: text,
  bubbleBorderColor: text,
  bubbleType: text,
  bubbleTime: safeServerDate(),
  priority: safeNumber(),
  game_id: text,
  community_ids: safeArray(types.string),
})
export interface HomeTile extends Instance<typeof HomeTileModel> {}

export const isHomeTile = (item: HomeTile | UserMedia): item is HomeTile => 'contentType' in item

export const HomeFeedModel = types
  .model('HomeFeed', {
    featured: types.array(HomeTileModel),
    /** Searches for players. */
    lfgBeacons: types.array(types.frozen<LFGEventRecord>()),
    /** The lobbies in which friends are. */
    friendActivity: types.array(LobbyModel),
    patchNotes: types.array(HomeTileModel),
    content: types.array(
      types.union(
        { dispatcher: (item: object) => ('contentType' in item ? HomeTileModel : UserMediaModel) },
        HomeTileModel,
        UserMediaModel,
      ),
    ),
  })
  .extend(withRootStore)
  .views((self) => ({
    getHomeTile: (id: string) =>
      [...self.featured, ...self.patchNotes, ...self.content].find((item) => item.id === id) as HomeTile | undefined,
  }))
  .actions((self) => ({
    replaceTiles({ featured = [], patchNotes = [] }: HomeFeedRecord) {
      replaceItems(self.featured, featured)
      replaceItems(self.patchNotes, patchNotes)
    },
    /** Friends' activity changes by the minute; the rest of the feed stays in place. */
    replaceActivity({ lfgBeacons = [], friendActivity = [] }: HomeFeedRecord) {
      replaceItems(self.lfgBeacons, lfgBeacons)
      replaceItems(self.friendActivity, friendActivity)
    },
    removeChild(child: IStateTreeNode): void {
      destroy(child)
      self.rootStore.contentStore.homeFeedPaginationInfo?.removeOne()
    },
  }))

export interface HomeFeed extends Instance<typeof HomeFeedModel> {}
