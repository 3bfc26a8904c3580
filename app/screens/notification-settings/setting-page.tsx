import { useNavigation } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { useLoading } from 'app/utils/use-loading'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { type PropsWithChildren, useEffect } from 'react'
import { ScrollView } from 'react-native'

/** The frame of a settings page. `title` is undefined until the settings have loaded, as after a restart here. */
export function SettingPage({ title, children }: PropsWithChildren<{ title?: string }>) {
  const { notificationsStore } = useStores()
  const navigation = useNavigation()
  const { state, load } = useLoading(notificationsStore.fetchNotificationSettings)
  const loadUnknown = useStableCallback(() => title === undefined && load())
  useEffect(() => void loadUnknown(), [loadUnknown])
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar
        leftPreset="back_button"
        titleText={title}
        rightTx="common.done"
        onRightPress={navigation.goBack}
      />
      {title === undefined ? (
        <ListState state={state} onRetry={load} tx="common.listIsEmpty" />
      ) : (
        <ScrollView>
          <SpacerRow />
          {children}
        </ScrollView>
      )}
    </Screen>
  )
}
