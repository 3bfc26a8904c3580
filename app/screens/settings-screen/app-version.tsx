import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { APP_VERSION } from 'app/platform/device'
import { observer } from 'mobx-react-lite'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { styles } from './app-version.styles'

/** Which app this is, and which update of its code runs in it. */
export const AppVersion = observer(function AppVersion() {
  const { adminStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  return (
    <Text
      tx="settings.appVersion"
      txOptions={{ version: APP_VERSION, update: adminStore.codePushLabel || translate('settings.upToDate') }}
      fontPreset="SMALL_BOOK"
      textAlign="center"
      style={[styles.text, { marginBottom: bottom }]}
    />
  )
})
