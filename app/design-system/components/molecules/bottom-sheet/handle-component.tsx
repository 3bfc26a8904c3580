import { View } from 'react-native'
import { styles } from './handle-component.styles'

/** The drag handle above a sheet's edge, over the dimmed screen. */
export const HandleComponent = () => (
  <View style={styles.slot}>
    <View style={styles.strip}>
      <View style={styles.bar} />
    </View>
  </View>
)
