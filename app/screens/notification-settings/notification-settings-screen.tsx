import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { maxDate } from 'app/dates/dates'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow, SwitchRow, TextRow } from 'app/design-system/components/molecules/rows'
import { showFailure } from 'app/dialogs/show-failure'
import { show } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { inOrder } from './in-order'

export const NotificationSettingsScreen = observer(function NotificationSettingsScreen({
  navigation,
}: ScreenProps<'notificationsSettingsScreen'>) {
  const { notificationsStore } = useStores()
  const { pause_all_timestamp, categories } = notificationsStore.notificationSettings
  const { state, reload } = useLoad(notificationsStore.fetchNotificationSettings, { once: true })
  const [pending, setPending] = useState<boolean>()

  const pause = async (isPaused: boolean) => {
    setPending(isPaused)
    showFailure(await notificationsStore.updateNotificationSettings({ pause_all_timestamp: isPaused ? maxDate : null }))
    setPending(undefined)
  }
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="settings.notifications" />
      {categories.size ? (
        <ScrollView>
          <SpacerRow />
          <SwitchRow
            titleTx="notificationSettings.pauseAll"
            value={pending ?? Boolean(pause_all_timestamp)}
            disableTouches={pending !== undefined}
            onChange={(isPaused) => void pause(isPaused)}
          />
          <SpacerRow />
          {inOrder(categories).map(({ key, label }) => (
            <TextRow
              key={key}
              titleText={label}
              rightIcon="grayCarrot"
              onPress={() => show(navigation, 'notificationSettingsCategoryScreen', { category: key })}
            />
          ))}
        </ScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
    </Screen>
  )
})
