import type { HomeFeedRecord } from 'app/api/records/home-feed'
import type { LFGEventRecord } from 'app/api/records/lfg'
import { destroy, getChildType, type Instance, type IStateTreeNode, types } from 'mobx-state-tree'
import { safeArray, safeNumber, safeServerDate } from '../helpers/fields'
import { fitting, replaceItems } from '../helpers/lists'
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
  contentType: types.enumeration('TileContentType', ['markdown', 'communityDiscover']),
  tileSize: types.enumeration('TileSize', ['small', 'medium', 'large']),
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

type Content = NonNullable<HomeFeedRecord['content']>

/** Two rows with one key would leave gaps in the list. */
const withoutRepeats = (content: Content, ids = new Set<string>()) =>
  content.filter((item) => !ids.has(item?.id) && ids.add(item?.id))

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
    replace({ featured = [], lfgBeacons = [], friendActivity = [], patchNotes = [], content = [] }: HomeFeedRecord) {
      replaceItems(self.featured, featured)
      replaceItems(self.lfgBeacons, lfgBeacons)
      replaceItems(self.friendActivity, friendActivity)
      replaceItems(self.patchNotes, patchNotes)
      replaceItems(self.content, withoutRepeats(content))
    },
    /** What friends do changes by the minute; the rest of the feed stays in place meanwhile. */
    replaceActivity({ lfgBeacons = [], friendActivity = [] }: HomeFeedRecord) {
      replaceItems(self.lfgBeacons, lfgBeacons)
      replaceItems(self.friendActivity, friendActivity)
    },
    /** Adds a page. New posts move the older ones to later pages, which then repeat some. */
    add(content: Content) {
      const held = new Set(self.content.map(({ id }) => id))
      self.content.push(...fitting(getChildType(self.content), withoutRepeats(content, held)))
    },
    removeChild(child: IStateTreeNode): void {
      destroy(child)
      self.rootStore.contentStore.homeFeedPaginationInfo?.removeOne()
    },
  }))
  .actions((self) => ({
    /** After a block: the server leaves them out from now on. */
    removePostsBy(userId: string): void {
      for (const item of self.content.slice())
        if (!isHomeTile(item) && item.poster.user_id === userId) self.removeChild(item)
    },
  }))

export interface HomeFeed extends Instance<typeof HomeFeedModel> {}
