import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { Icon } from './icon'
import { PressableOpacity } from './pressable-opacity'
import { Text } from './text'

type ViewMoreProps = {
  onPress?: () => void
  /** Completes "View more to read more about …". */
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

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    padding: moderateScale(20),
    backgroundColor: palette.navBG,
  },
  text: { flexShrink: 1 },
})
