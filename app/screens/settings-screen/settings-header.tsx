import { useNavigation } from '@react-navigation/native'
import { Header } from 'app/components/header'
import { HeaderControlButton } from 'app/components/header-control-button'
import { type TxKey, translate } from 'app/i18n/translate'

/** The header of the pages below the settings. */
export function SettingsHeader({ headerTx }: { headerTx: TxKey }) {
  const navigation = useNavigation()
  return (
    <Header
      headerTx={headerTx}
      titleStylePreset="title"
      headerShadow
      leftComponent={
        <HeaderControlButton
          type="defaultControl"
          icon="back"
          text={translate('settings.settings')}
          onPress={navigation.goBack}
        />
      }
    />
  )
}
