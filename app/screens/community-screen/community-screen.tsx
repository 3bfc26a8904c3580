import { Screen } from 'app/components/screen'
import {
  StickyTabViewScreen,
  StickyTabViewScreenContext,
  useStickyTabs,
} from 'app/design-system/components/atoms/sticky-tab-view-screen'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { FailedScreen } from '../failed-screen'
import { NotFoundScreen } from '../not-found-screen'
import { About } from './about'
import { BannedPanel } from './banned-panel'
import { CommunityBar } from './community-bar'
import { CommunityEventsFeed } from './community-events-feed'
import { CommunityHeader } from './community-header'
import { CommunityMenu } from './community-menu'
import { CommunityPlaceholder } from './community-placeholder'
import { Events } from './events'
import { Feed } from './feed'
import { getAccess } from './get-access'
import { LiveNowActionMenu } from './live-now-action-menu'
import { useCommunityPage } from './use-community-page'

export const CommunityScreen = observer(function CommunityScreen({ route }: ScreenProps<'communityScreen'>) {
  const { communityId, initialRouteName } = route.params
  const { featureFlagStore } = useStores()
  const { page, isFollower, isGone, hasFailed, isLoading, reload } = useCommunityPage(communityId)
  const tabs = useStickyTabs()
  const [headerHeight, setHeaderHeight] = useState(0)
  const menu = useSheetRef()
  const liveNow = useSheetRef()
  if (isGone) return <NotFoundScreen />
  if (hasFailed) return <FailedScreen onRetry={reload} />

  const { community } = page
  const access = getAccess(community, isFollower)
  const bar = (
    <CommunityBar
      {...{ communityId, access, headerHeight }}
      name={community?.name}
      scroll={tabs.scroll.current}
      openMenu={() => menu.current?.present()}
    />
  )
  const header = isLoading ? (
    <CommunityPlaceholder />
  ) : (
    <CommunityHeader
      {...{ page, access }}
      openLiveNowMenu={() => liveNow.current?.present()}
      setTopContentHeight={setHeaderHeight}
    />
  )
  const EventsTab = featureFlagStore.getFeatureFlagBoolean('showNewCommunityEventsTab_AppReorg')
    ? CommunityEventsFeed
    : Events
  const hasTabs = !isLoading && !access.isClosed && !access.isDeactivated

  return (
    <StickyTabViewScreenContext value={tabs}>
      {access.isBanned ? (
        <Screen statusBarColor="white">
          {bar}
          <ScrollView>
            {header}
            <BannedPanel />
          </ScrollView>
        </Screen>
      ) : (
        <StickyTabViewScreen
          header={bar}
          topContent={header}
          initialRouteName={initialRouteName}
          tabs={
            hasTabs
              ? [
                  { name: 'community.feed', title: translate('community.feed'), component: Feed },
                  { name: 'community.events', title: translate('community.events'), component: EventsTab },
                  { name: 'community.about', title: translate('community.about'), component: About },
                ]
              : []
          }
        />
      )}
      <BottomSheet sheetRef={menu} snapPoints={['70%']} accessibilityLabel={translate('communityMenu.title')}>
        <CommunityMenu {...{ page, access }} hideCommunityMenu={() => menu.current?.dismiss()} />
      </BottomSheet>
      <BottomSheet sheetRef={liveNow} snapPoints={['50%']} accessibilityLabel={translate('actionButtons.twitchButton')}>
        <LiveNowActionMenu page={page} />
      </BottomSheet>
    </StickyTabViewScreenContext>
  )
})
