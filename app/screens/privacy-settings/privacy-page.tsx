import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { type PropsWithChildren, useCallback } from 'react'
import { ScrollView } from 'react-native'

/** The frame of the privacy settings. Each change is saved at once; the latest settings are loaded on each focus. */
export function PrivacyPage({ titleTx, children }: PropsWithChildren<{ titleTx: TxKey }>) {
  const { userSettingsStore } = useStores()
  const navigation = useNavigation()
  useFocusEffect(useCallback(() => void userSettingsStore.getUserPrivacySettings(), [userSettingsStore]))
  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleTx={titleTx}
        rightTx="common.done"
        onRightPress={navigation.goBack}
      />
      <ScrollView>{children}</ScrollView>
    </Screen>
  )
}
