import { View } from 'react-native'
import { Text, type TextProps } from './text'

/** A text that fills its row's free width, and wraps or truncates instead of pushing its siblings out. */
export function FlexText(props: TextProps) {
  return (
    <View style={styles.box}>
      <Text {...props} />
    </View>
  )
}

const styles = { box: { flexGrow: 1, flexShrink: 1 } }
