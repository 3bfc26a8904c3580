import { palette } from 'app/theme'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Text } from '../text'
import { styles } from './bubble-text.styles'

export interface BubbleTextProps {
  bubbleText?: string | null
  bubbleColor?: string | null
  bubbleBorderColor?: string | null
  bubbleTextColor?: string | null
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

/** A few words on a pill. */
export const BubbleText = ({
  bubbleText,
  bubbleColor,
  bubbleBorderColor,
  bubbleTextColor,
  style,
  accessibilityLabel: label,
}: BubbleTextProps) => (
  <View
    accessibilityLabel={label && `${label}.View`}
    style={[
      styles.bubble,
      { backgroundColor: bubbleColor || palette.black, borderColor: bubbleBorderColor || palette.white },
      style,
    ]}
  >
    <Text
      text={bubbleText}
      size={14}
      lineHeight={16}
      weight="500"
      color={bubbleTextColor || palette.white}
      style={styles.text}
      accessibilityLabel={label && `${label}.Text`}
    />
  </View>
)
