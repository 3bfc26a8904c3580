import { View } from 'react-native'
import { Icon } from '../icon'
import { Text } from '../text'
import { styles } from './bullet-item.styles'

/** One point of a list, on dark ground. */
export const BulletItem = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Icon icon="bullet" size={8} containerStyle={styles.bullet} />
    <Text text={text} style={styles.text} />
  </View>
)
