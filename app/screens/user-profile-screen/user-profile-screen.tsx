import { BadgesDetailSlider } from 'app/components/badges-detail-slider'
import { Screen } from 'app/components/screen'
import { WritePostButton } from 'app/components/write-post-button'
import {
  CollapsibleTabView,
  CollapsibleTabViewContext,
} from 'app/design-system/components/molecules/collapsible-tab-view'
import { goToCreatePostScreen } from 'app/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { FailedScreen } from '../failed-screen'
import { NotFoundScreen } from '../not-found-screen'
import { ProfileAboutSection } from './about'
import { UserProfileActivityFeed } from './activity-feed'
import { UserProfileEventFeed } from './event-feed'
import { Header } from './header'
import { PrivateProfilePlaceholder } from './private-profile-placeholder'
import { ProfileDetails } from './profile-details'
import { ProfilePlaceholder } from './profile-placeholder'
import { Stats } from './stats/stats'
import { useProfilePage } from './use-profile-page'
import { useShownPerson } from './use-shown-person'

const tabs = [
  { name: 'activity', titleTx: 'common.activity', element: <UserProfileActivityFeed /> },
  { name: 'events', titleTx: 'common.events', element: <UserProfileEventFeed /> },
  { name: 'stats', titleTx: 'common.stats', element: <Stats /> },
  { name: 'about', titleTx: 'common.about', element: <ProfileAboutSection /> },
] as const

/** The page of one person, by default the signed-in one. */
export const UserProfile = observer(function UserProfile({ route }: ScreenProps<'userProfileScreen'>) {
  const { page, isGone, hasFailed, isReady, reload } = useProfilePage(route.params?.userId)
  const person = useShownPerson(page, route.params)
  const [showsBadges, setShowsBadges] = useState(false)
  const [currentTabScrollY, setCurrentTabScrollY] = useState<SharedValue<number> | null>(null)
  const context = useMemo(() => ({ currentTabScrollY, setCurrentTabScrollY }), [currentTabScrollY])
  if (isGone) return <NotFoundScreen />
  if (hasFailed) return <FailedScreen onRetry={reload} bar={<Header />} />

  const header = () =>
    isReady ? (
      <>
        <ProfileDetails person={person} setBadgesDetailVisible={setShowsBadges} />
        {page.canViewProfile ? null : <PrivateProfilePlaceholder />}
      </>
    ) : (
      <View style={styles.loading}>
        <ProfilePlaceholder person={person} />
      </View>
    )
  return (
    <CollapsibleTabViewContext value={context}>
      <Screen statusBarColor="white">
        <Header />
        <CollapsibleTabView
          tabs={page.canViewProfile ? tabs : []}
          tabsContainerProps={{ renderHeader: header }}
          isLoading={!isReady}
        />
        {page.isMyUserProfile ? (
          <WritePostButton onPress={() => goToCreatePostScreen(null, { entryPoint: 'profile' })} />
        ) : null}
        {showsBadges && page.orderedBadges.length ? (
          <BadgesDetailSlider
            badges={page.orderedBadges}
            userId={page.userId}
            isMyProfile={page.isMyUserProfile}
            onLeftPress={() => setShowsBadges(false)}
            onRightPress={() => setShowsBadges(false)}
          />
        ) : null}
      </Screen>
    </CollapsibleTabViewContext>
  )
})

const styles = StyleSheet.create({
  loading: { height: SCREEN_HEIGHT, overflow: 'hidden' },
})
