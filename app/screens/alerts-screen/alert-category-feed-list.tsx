import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { FeedList } from 'app/components/feed-list'
import { usePullLoader } from 'app/components/use-pull-loader'
import { SwipeableCellContextModel } from 'app/design-system/components/molecules/swipeable-cell'
import { MarkAllAsRead } from 'app/design-system/components/organisms/alert-side-bar'
import { txKey } from 'app/i18n/translate'
import type { Notification, UserNotificationCategory } from 'app/models/notifications-store/notification'
import type { NotificationFeed } from 'app/models/notifications-store/notification-feed'
import { useStores } from 'app/models/root-store/root-store-context'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AlertItemRow } from './alert-item-row'

interface AlertCategoryFeedListProps {
  category: UserNotificationCategory
  feed: NotificationFeed | null
}

export const AlertCategoryFeedList = observer(function AlertCategoryFeedList({
  category,
  feed,
}: AlertCategoryFeedListProps) {
  const { notificationsStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  const [swipeableCellContext] = useState(() => SwipeableCellContextModel.create())
  const isAll = category === 'All'
  const closeRow = useCallback(() => swipeableCellContext.setActiveIndex(null), [swipeableCellContext])

  useFocusEffect(
    useCallback(() => {
      if (isAll) notificationsStore.loadTop() // requests may have been answered on the page that was opened from here
      return closeRow
    }, [isAll, notificationsStore, closeRow]),
  )

  const isFocused = useIsFocused()
  const isAppActive = useIsAppActive()
  const isShown = isFocused && isAppActive
  /**
   * Ids by row key. The list also reports rows under another page or in the background: they count as seen once it is
   * shown.
   */
  const unseen = useRef(new Map<string, string>())
  const noteSeen = useStableCallback(() => {
    if (!isShown) return
    feed?.addViewedNotificationIds([...unseen.current.values()])
    unseen.current.clear()
  })
  useEffect(noteSeen, [isShown, noteSeen])
  const { isRefreshing, refresh } = usePullLoader(Boolean(feed?.loadingNewNotifications), async () => {
    const loading = feed?.fetchNewNotifications()
    if (isAll) {
      notificationsStore.clearNotificationsWithActionTaken()
      notificationsStore.loadTop()
    }
    return loading
  })
  if (!feed) return null

  const pinned = notificationsStore.sortedPinnedNotifications({ category })
  const actions = isAll ? notificationsStore.sortedActions : []
  const isAbove = ({ id }: Notification) => notificationsStore.pinnedNotifications.has(id)
  /** The server's "All" feed repeats what is listed above, and includes requests that are already answered. */
  const others = feed.notifications.filter((one) => !isAbove(one) && one.category !== 'Request')
  const notifications = [...pinned, ...actions.filter((one) => !isAbove(one)), ...others].filter(
    ({ archived }) => !archived,
  )

  return (
    <FeedList
      feedData={notifications}
      topContent={notifications.length ? <MarkAllAsRead category={category} /> : null}
      renderItem={({ item, index }) => (
        <AlertItemRow key={item.id} notification={item} index={index} swipeableCellContext={swipeableCellContext} />
      )}
      keyExtractor={keyOf}
      getItemType={({ notification_type }) => notification_type}
      fetchFeedContent={feed.fetchNotifications}
      refreshFeedContent={refresh}
      isLoading={feed.loadingNotifications}
      isRefreshing={isRefreshing}
      isEndOfFeed={!feed.hasMore}
      hasFailed={feed.hasFailed}
      loadsAhead={!others.length} // what is pinned may not fill the screen
      intitialNumToRender={20}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
      emptyTx={txKey(`alertScreen.empty${category}`)}
      onScrollBeginDrag={closeRow}
      onViewableItemsChanged={({ changed }) => {
        for (const { key, item, isViewable } of changed)
          if (isViewable && !item.viewed) unseen.current.set(key, item.id)
          else unseen.current.delete(key)
        noteSeen()
      }}
    />
  )
})

/** An updated notification is a new row, since lists report each row only once while it stays in view. */
const keyOf = ({ id, sort_updated_at }: Notification) => `${id} ${Number(sort_updated_at)}`
