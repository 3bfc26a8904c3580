import { autorun, runInAction } from 'mobx'
import { getSnapshot, type IStateTreeNode, isAlive } from 'mobx-state-tree'
import type { PaginationInfo } from '../helpers/pagination'
import { removeFromHolder } from '../helpers/remove-everywhere'
import type { RootStore } from '../root-store/root-store'

type Feed = [items: IStateTreeNode & readonly IStateTreeNode[], pages: PaginationInfo | null]

/** A post, an activity or a tile. */
interface Item {
  id: string
  user_id?: string | null
  /** What stands in the name of a community has none of its author. */
  poster?: { user_id?: string }
}

const isBy = (userId: string, { poster, user_id }: Item) => (poster ? poster.user_id : user_id) === userId

/** On all open pages. Not what communities review: moderators also judge whom they have blocked. */
function getFeeds({ contentStore, discoverStore, navigationStore }: RootStore): Feed[] {
  const { communityScreens, groupScreens, userProfileScreens } = navigationStore
  const { MEDIA } = discoverStore.searches
  return [
    [contentStore.homeFeed.content, contentStore.homeFeedPaginationInfo],
    [discoverStore.recommendedPosts, discoverStore.recommendedPostsPagination],
    [MEDIA.found, MEDIA.pages],
    ...[...communityScreens.values()].map((page): Feed => [page.communityMedia, page.communityMediaPagination]),
    ...[...groupScreens.values()].map((page): Feed => [page.groupFeed, page.groupFeedPaginationInfo]),
    ...[...userProfileScreens.values()].flatMap((page): Feed[] => [
      [page.userMedia, page.userMediaPagination],
      [page.userActivities, page.userActivitiesPagination],
    ]),
  ]
}

/**
 * After a block: the server leaves out what they have written from now on. It is looked for in snapshots: making records
 * of thousands of posts that nobody has scrolled to takes seconds.
 */
export function leaveOut(rootStore: RootStore, userId: string) {
  const { mediaStore, navigationStore } = rootStore
  for (const [items, pages] of getFeeds(rootStore))
    autorun((run) => {
      if (!isAlive(items)) return run.dispose()
      const theirs = getSnapshot<Item[]>(items).flatMap((item, at) => (isBy(userId, item) ? (items[at] ?? []) : []))
      runInAction(() => theirs.forEach(removeFromHolder))
      if (pages?.state !== 'pending') run.dispose() // else an older answer may bring them back
    })
  for (const post of Object.values(getSnapshot<Record<string, Item>>(mediaStore.media)))
    if (isBy(userId, post)) mediaStore.removeMedia(post.id)
  for (const page of navigationStore.commentScreens.values()) page.leaveOut(userId)
}
