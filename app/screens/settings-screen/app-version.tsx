import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { APP_VERSION } from 'app/platform/device/device'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The versions of the app and of its over-the-air update. */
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

const styles = StyleSheet.create({ text: { opacity: 0.3, padding: moderateScale(20) } })
