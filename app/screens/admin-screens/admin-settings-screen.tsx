import { IconPlateButton } from 'app/components/icon-plate-button'
import { NewDMActionSheet } from 'app/components/new-dm-action-sheet'
import { Screen } from 'app/components/screen'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { show } from 'app/go-to/steps'
import type { ScreenProps } from 'app/navigators/routes'
import { useKeyboardShown } from 'app/platform/inputs/use-keyboard-shown'
import { spacing } from 'app/theme'
import { StyleSheet, View } from 'react-native'
import { SettingsHeader } from '../settings-screen/settings-header'

/** For the staff: its texts aren't translated. */
export function AdminSettingsScreen({ navigation }: ScreenProps<'adminSettingsScreen'>) {
  const messaging = useSheetRef()
  const isTyping = useKeyboardShown()
  return (
    <Screen>
      <SettingsHeader headerTx="settings.admin" />
      <View style={styles.rows}>
        <IconPlateButton
          text="Login As User"
          nextIcon
          onPress={() => show(navigation, 'loginAsUserScreen', undefined)}
        />
        <IconPlateButton text="Admin Messaging" nextIcon onPress={() => messaging.current?.present()} />
        <IconPlateButton
          text="Generate Event Link"
          nextIcon
          onPress={() => show(navigation, 'generateEventLinkScreen', undefined)}
        />
      </View>
      <BottomSheet sheetRef={messaging} snapPoints={[isTyping ? '85%' : '50%']} accessibilityLabel="Admin Messaging">
        <NewDMActionSheet newDMForAdminSupport closeModal={() => messaging.current?.dismiss()} />
      </BottomSheet>
    </Screen>
  )
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: spacing[4] } })
