import { Screen } from 'app/components/screen'
import { EmptyListComponent } from 'app/design-system/components/molecules/empty-list-component'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { FlatList } from 'react-native'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { LogItem } from './log-item'

/** The penalties of one person in a community. */
export const ViolationLogScreen = observer(function ViolationLogScreen({ route }: ScreenProps<'violationLogScreen'>) {
  const { userId, communityId } = route.params
  const { communitySettingsStore: store } = useStores()
  const { isGone, state, reload } = useSettingsPage(() => store.fetchViolationLogs(communityId, userId))
  // The store may still hold another user's penalties.
  const shown = store.violationLogs.filter((log) => log.user_id === userId && log.community_id === communityId)
  if (isGone) return <NotFoundScreen />
  return (
    <Screen statusBarColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="violationLogs.log" />
      <FlatList
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <LogItem log={item} />}
        ItemSeparatorComponent={SpacerRow}
        ListEmptyComponent={
          <ListState state={state} onRetry={reload}>
            <EmptyListComponent point={translate('violationLogs.log')} />
          </ListState>
        }
        scrollEnabled={shown.length > 0}
        contentContainerStyle={{ flexGrow: 1 }}
      />
    </Screen>
  )
})
