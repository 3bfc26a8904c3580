import { translate } from 'app/i18n/translate'
import { Icon } from '../icon'
import { PressableOpacity } from '../pressable-opacity'
import { Text } from '../text'
import { styles } from './view-more-component.styles'

type ViewMoreProps = {
  onPress?: () => void
  /** What there is more to read about. */
  point?: string
}

export const ViewMoreComponent = ({ onPress, point }: ViewMoreProps) => (
  <PressableOpacity onPress={onPress} style={styles.strip}>
    <Icon icon="info" size={16} color="tolvaBlue" />
    <Text style={styles.text} fontPreset="SMALL_BOOK">
      <Text text={translate('useroverview.viewMore').trimStart()} color="tolvaBlue" />
      <Text tx="useroverview.readMore" txOptions={{ point }} />
    </Text>
  </PressableOpacity>
)
