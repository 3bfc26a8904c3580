import { HeaderControlButton } from 'app/components/legacy/header-control-button'
import { translate } from 'app/i18n/translate'

export const BackControl = ({ onPress }: { onPress(): void }) => (
  <HeaderControlButton type="defaultControl" icon="back" text={translate('common.back')} onPress={onPress} />
)
