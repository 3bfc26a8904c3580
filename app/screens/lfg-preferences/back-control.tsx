import { HeaderControlButton } from 'app/components/header-control-button'
import { translate } from 'app/i18n/translate'
import { themePalette } from 'app/theme'

export const BackControl = ({ onPress }: { onPress(): void }) => (
  <HeaderControlButton
    type="defaultControl"
    icon="back"
    iconColor={themePalette.tolvaBlue}
    text={translate('common.back')}
    textStyle={{ color: themePalette.tolvaBlue }}
    onPress={onPress}
  />
)
