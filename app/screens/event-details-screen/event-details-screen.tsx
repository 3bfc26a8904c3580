import { EventActionMenu } from 'app/components/event-cards/event-action-menu'
import { useNewTeam } from 'app/components/event-requirements/use-new-team'
import { Screen } from 'app/components/screen'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import {
  CollapsibleTabView,
  type CollapsibleTabViewHandle,
} from 'app/design-system/components/molecules/collapsible-tab-view'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { translate } from 'app/i18n/translate'
import type { ScreenProps } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useRef, useState } from 'react'
import { NotFoundScreen } from '../not-found-screen'
import { EventDetailsScreenContext } from './event-details-context'
import { EventHeader } from './event-header'
import { EventInfo } from './event-info'
import { EventMedia } from './event-media'
import { EventResults } from './event-results'
import { useEventPage } from './use-event-page'

const tabs = [
  { name: 'info', titleTx: 'eventDetails.info', element: <EventInfo /> },
  { name: 'results', titleTx: 'eventDetails.results', element: <EventResults /> },
  { name: 'media', titleTx: 'eventDetails.media', element: <EventMedia /> },
] as const

const pageViews: Record<string, string> = {
  info: 'event-details-page-viewed',
  results: 'event-results-page-viewed',
  media: 'event-media-page-viewed',
}

export const EventDetailsScreen = observer(function EventDetailsScreen({
  route,
  navigation,
}: ScreenProps<'eventDetailsScreen'>) {
  const { eventId, initialTabName } = route.params
  const { event, isGone, state, reload } = useEventPage(eventId)
  useNewTeam(eventId)
  const menu = useSheetRef()
  const tabView = useRef<CollapsibleTabViewHandle>(null)
  const [firstTab] = useState(initialTabName ?? 'info')
  const context = useMemo(() => ({ eventId, key: route.key }), [eventId, route.key])

  const trackView = (tabName: string) =>
    trackHeapEvent({ name: pageViews[tabName] ?? '', payload: { event_id: eventId } })
  useEffect(() => trackView(firstTab), [])

  // A link to a tab opens it each time, even if this page is already open and the user has switched tabs.
  const isLoaded = Boolean(event)
  useEffect(() => {
    if (!initialTabName || !isLoaded) return
    tabView.current?.jumpToTab(initialTabName)
    navigation.setParams({ initialTabName: undefined })
  }, [initialTabName, isLoaded, navigation])

  if (isGone) return <NotFoundScreen />
  const goBack = () => {
    if ((tabView.current?.getFocusedTab() ?? 'info') === 'info') navigation.goBack()
    else tabView.current?.jumpToTab('info')
  }
  return (
    <EventDetailsScreenContext value={context}>
      <Screen statusBarColor={palette.navBG}>
        <NavigationBar
          titleTx="eventDetails.title"
          leftPreset="back_button"
          onLeftPress={goBack}
          rightIcon="ellipsis"
          rightIconSize={18}
          rightIconColor="grey"
          rightAccessibilityLabel={translate('common.actions')}
          onRightPress={() => menu.current?.present()}
        />
        {event ? (
          <CollapsibleTabView
            tabs={tabs}
            initialTabName={firstTab}
            containerRef={tabView}
            tabsContainerProps={{
              renderHeader: () => <EventHeader event={event} />,
              onTabChange: ({ tabName }) => trackView(tabName),
            }}
          />
        ) : (
          <ListState state={state} onRetry={reload} />
        )}
        <EventActionMenu sheetRef={menu} eventId={eventId} />
      </Screen>
    </EventDetailsScreenContext>
  )
})
