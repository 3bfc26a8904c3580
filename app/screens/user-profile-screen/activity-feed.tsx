import { GenericActivity, openerOf } from 'app/components/activity-item'
import { ActivityActionMenu } from 'app/components/media-action-menu'
import { PostFeed } from 'app/components/post-feed'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import type { UserActivity } from 'app/models/records/user-activity'
import { Pressable } from 'app/platform/touch/pressable'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'

/** A user's activities and posts. */
export const UserProfileActivityFeed = observer(function UserProfileActivityFeed() {
  const page = useParentScreenModel('UserProfile')
  const { userActivitiesPagination: pages } = page
  const menu = useSheetRef()
  /** The activity whose menu is open. */
  const [activity, setActivity] = useState<UserActivity>()
  const openMenu = useCallback(
    (chosen: UserActivity) => {
      setActivity(chosen)
      menu.current?.present()
    },
    [menu],
  )
  const renderActivity = useCallback(
    (item: UserActivity) => (
      // The activity already contains a link to its subject, so screen readers don't need another one here.
      <Pressable accessible={false} role="article" focusable={false} onPress={openerOf(item)}>
        <GenericActivity item={item} handleItemHeaderButtonPress={openMenu} />
      </Pressable>
    ),
    [openMenu],
  )
  return (
    <>
      <PostFeed
        shownIn={{ isMyUserProfile: page.isMyUserProfile }}
        feedData={page.userActivities}
        renderActivity={renderActivity}
        fetchFeedContent={() => page.fetchUserActivities()}
        refreshFeedContent={() => page.fetchUserActivities({ refresh: true })}
        isLoading={pages.isLoading ?? false}
        isRefreshing={pages.isRefreshing ?? false}
        hasFailed={pages.hasFailed}
        isEndOfFeed={pages.isEndOfFeed ?? false}
        onEndReachedThreshold={1.5}
        intitialNumToRender={20}
        emptyTx="CommuntityEventsScreen.noEvents"
      />
      <ActivityActionMenu sheetRef={menu} activity={activity} hideMenu={() => menu.current?.dismiss()} />
    </>
  )
})
