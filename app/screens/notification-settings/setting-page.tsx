import { useNavigation } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'

/** The frame of a settings page. `title` is undefined until the settings have loaded, as after a restart here. */
export function SettingPage({ title, children }: PropsWithChildren<{ title?: string }>) {
  const { notificationsStore } = useStores()
  const navigation = useNavigation()
  const { state, reload } = useLoad(notificationsStore.fetchNotificationSettings)
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar
        leftPreset="back_button"
        titleText={title}
        rightTx="common.done"
        onRightPress={navigation.goBack}
      />
      {title === undefined ? (
        <ListState state={state} onRetry={reload} tx="common.listIsEmpty" />
      ) : (
        <ScrollView>
          <SpacerRow />
          {children}
        </ScrollView>
      )}
    </Screen>
  )
}
