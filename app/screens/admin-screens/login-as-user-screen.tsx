import { TextField } from 'app/components/legacy/text-field'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { Button } from 'app/design-system/components/atoms/button'
import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { TextRow } from 'app/design-system/components/molecules/rows'
import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { askToClearEvent } from './ask-to-clear-event'
import { findEvents, findUsers } from './find-test-data'

const views = ['USERS', 'EVENTS'] as const

/** Lets an administrator sign in as a test user, and optionally open an event as them. */
export const LoginAsUserScreen = observer(function LoginAsUserScreen(_: ScreenProps<'loginAsUserScreen'>) {
  const { adminStore } = useStores()
  const { loggedInAsDifferentUser, selectedTestEvent, testEvents, testUsers, usersForCurrentEvent } = adminStore
  const [view, setView] = useState<(typeof views)[number]>('USERS')
  const [filters, setFilters] = useState({ USERS: '', EVENTS: '' })
  const { isBusy, run } = useTask()

  // Only the administrator's own account can load the lists.
  const users = useLoad(async () => (loggedInAsDifferentUser ? undefined : adminStore.fetchTestUsers()))
  const events = useLoad(async () => (loggedInAsDifferentUser ? undefined : adminStore.fetchTestEvents()))

  const choose = (id: string) => {
    if (view === 'EVENTS') return adminStore.setSelectedTestEventId(id)
    if (selectedTestEvent) adminStore.setShouldNavigateToEvent(true)
    void run(() => adminStore.loginAsUser(id))
  }
  const switchBack = () => void run(adminStore.switchBackToOriginalUser)
  const { state, reload, isRefreshing, refresh } = view === 'USERS' ? users : events
  const isEmpty = view === 'USERS' ? !testUsers.length : !testEvents.length

  const rows =
    view === 'USERS'
      ? findUsers(testUsers, filters.USERS, usersForCurrentEvent).map(({ user_id, username }) => ({
          id: user_id,
          name: username,
        }))
      : findEvents(testEvents, filters.EVENTS).map(({ id, name }) => ({ id, name }))
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar leftPreset="back_button" titleTx="loginAsUserScreen.loginAsUser" />
      <View style={styles.tools}>
        <View style={styles.line}>
          {views.map((one) => (
            <Button
              key={one}
              preset="cta_small"
              text={one}
              theme={view === one ? 'primary' : 'secondary_blue'}
              onPress={() => setView(one)}
            />
          ))}
        </View>
        {selectedTestEvent ? (
          <View style={styles.line}>
            <View style={styles.event}>
              <Text text="Test Event Selected" fontPreset="TINY_BOOK" color="grey" />
              <Text text={selectedTestEvent.name} fontPreset="SUBBODY_MEDIUM" />
            </View>
            <TextButton tx="common.clear" hitSlop={12} onPress={() => adminStore.setSelectedTestEventId('')} />
          </View>
        ) : null}
        <TextField
          preset="round"
          placeholder={view === 'USERS' ? 'User ID' : 'Event ID'}
          value={filters[view]}
          onChangeText={(text) => setFilters({ ...filters, [view]: text })}
          autoCapitalize="none"
          autoCorrect={false}
        />
        {loggedInAsDifferentUser ? (
          <Button
            tx="loginAsUserScreen.switchBackToRealAccount"
            loading={isBusy}
            onPress={() => (selectedTestEvent ? askToClearEvent(adminStore, switchBack) : switchBack())}
          />
        ) : (
          <Button tx="loginAsUserScreen.refreshList" loading={isBusy || isRefreshing} onPress={refresh} />
        )}
      </View>
      <List
        data={rows}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: { id, name } }) => (
          <TextRow titleText={name} disabled={isBusy} onPress={() => choose(id)} />
        )}
        ListEmptyComponent={
          isEmpty && loggedInAsDifferentUser ? null : (
            <ListState state={isEmpty ? state : 'done'} onRetry={reload} tx="common.noResults" />
          )
        }
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  tools: { gap: moderateScale(12), padding: moderateScale(16) },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  event: { flex: 1 },
})
