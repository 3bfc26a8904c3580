import { useNavigation } from '@react-navigation/native'
import { Header, type HeaderProps } from 'app/components/legacy/header'
import { HeaderControlButton } from 'app/components/legacy/header-control-button'
import { type TxKey, translate } from 'app/i18n/translate'

type SettingsHeaderProps = Pick<HeaderProps, 'rightTx' | 'onRightPress'> & { headerTx: TxKey; backTx?: TxKey }

/** The header of the pages below the settings. */
export function SettingsHeader({ headerTx, backTx = 'settings.settings', ...right }: SettingsHeaderProps) {
  const navigation = useNavigation()
  return (
    <Header
      headerTx={headerTx}
      titleStylePreset="title"
      headerShadow
      {...right}
      leftComponent={
        <HeaderControlButton type="defaultControl" icon="back" text={translate(backTx)} onPress={navigation.goBack} />
      }
    />
  )
}
