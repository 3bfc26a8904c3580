import { View } from 'react-native'
import { Text, type TextProps } from './text'

/** A text that takes the free width of its row, and wraps or is cut before it pushes its neighbours out. */
export function FlexText(props: TextProps) {
  return (
    <View style={styles.box}>
      <Text {...props} />
    </View>
  )
}

const styles = { box: { flexGrow: 1, flexShrink: 1 } }
