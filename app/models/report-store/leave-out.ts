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
  /** Without `user_id` if posted in the name of a community: such posts stay. */
  poster?: { user_id?: string }
}

const isBy = (userId: string, { poster, user_id }: Item) => (poster ? poster.user_id : user_id) === userId

/** The feeds of all open pages, except review queues: moderators also judge posts by users they have blocked. */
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
 * After a block: removes the user's posts from all feeds, as the server does. Searches snapshots, since creating models
 * for thousands of posts that nobody has scrolled to takes seconds.
 */
export function leaveOut(rootStore: RootStore, userId: string) {
  const { mediaStore, navigationStore } = rootStore
  for (const [items, pages] of getFeeds(rootStore))
    autorun((run) => {
      if (!isAlive(items)) return run.dispose()
      const theirs = getSnapshot<Item[]>(items).flatMap((item, at) => (isBy(userId, item) ? (items[at] ?? []) : []))
      runInAction(() => theirs.forEach(removeFromHolder))
      if (pages?.state !== 'pending') run.dispose() // otherwise, a pending response may bring them back
    })
  for (const post of Object.values(getSnapshot<Record<string, Item>>(mediaStore.media)))
    if (isBy(userId, post)) mediaStore.removeMedia(post.id)
  for (const page of navigationStore.commentScreens.values()) page.leaveOut(userId)
}
