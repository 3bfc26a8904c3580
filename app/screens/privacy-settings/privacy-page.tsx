import { useNavigation } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'

/** The frame of the privacy settings. Each change is saved at once; the latest settings are loaded on each focus. */
export const PrivacyPage = observer(function PrivacyPage({ titleTx, children }: PropsWithChildren<{ titleTx: TxKey }>) {
  const { userSettingsStore } = useStores()
  const navigation = useNavigation()
  const { isPrivacyKnown, getUserPrivacySettings } = userSettingsStore
  const { state, reload } = useLoad(getUserPrivacySettings)
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleTx={titleTx}
        rightTx="common.done"
        onRightPress={navigation.goBack}
      />
      {isPrivacyKnown ? <ScrollView>{children}</ScrollView> : <ListState state={state} onRetry={reload} />}
    </Screen>
  )
})
