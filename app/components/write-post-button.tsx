import { translate } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { Button } from './legacy/button'
import { Icon } from './legacy/icon'

/** Floats over a feed; the list needs some space below its end. */
export const WritePostButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    preset="round"
    accessibilityLabel={translate('createPostScreen.header')}
    onPress={onPress}
    style={styles.button}
  >
    <Icon icon="edit" size={24} color="white" />
  </Button>
)

const styles = StyleSheet.create({
  button: { position: 'absolute', right: moderateScale(20), bottom: moderateScale(20) },
})
