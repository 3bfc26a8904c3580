import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { FlatList } from 'react-native'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { isNamed, UserSearch } from '../user-search'
import { LogItem } from './log-item'

export const ActivityLogScreen = observer(function ActivityLogScreen(_: ScreenProps<'activityLogScreen'>) {
  const { communitySettingsStore: store } = useStores()
  const { isGone, state, reload, isRefreshing, refresh } = useSettingsPage(store.fetchActivityLogs)
  const [search, setSearch] = useState('')
  const shown = store.activityLogs.filter(({ user, staffUser, communityUserReport }) =>
    isNamed(search, [user?.username, staffUser?.username, communityUserReport?.reporterUser?.username]),
  )
  if (isGone) return <NotFoundScreen />
  return (
    <Screen>
      <NavigationBar leftPreset="back_button" titleTx="communitySettings.activityLog" backgroundColor="white" />
      <UserSearch placeholderTx="communitySettings.searchForUser" onChangeText={setSearch} />
      <FlatList
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <LogItem log={item} />}
        ListEmptyComponent={
          <ListState
            state={store.activityLogs.length ? 'done' : state}
            onRetry={reload}
            tx={search ? 'communityManagePeople.nobody' : 'communityActivityLog.empty'}
          />
        }
        onRefresh={refresh}
        refreshing={isRefreshing}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      />
    </Screen>
  )
})
