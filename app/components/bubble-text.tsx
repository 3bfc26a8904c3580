import { spacing, themePalette } from 'app/theme'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from './legacy/text'

export interface BubbleTextProps {
  bubbleText?: string | null
  bubbleColor?: string | null
  bubbleBorderColor?: string | null
  bubbleTextColor?: string | null
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A short text on a pill. */
export const BubbleText = ({
  bubbleText,
  bubbleColor,
  bubbleBorderColor,
  bubbleTextColor,
  style,
  testID,
}: BubbleTextProps) => (
  <View
    testID={testID && `${testID}.View`}
    style={[
      styles.bubble,
      { backgroundColor: bubbleColor || themePalette.black, borderColor: bubbleBorderColor || themePalette.white },
      style,
    ]}
  >
    <Text
      text={bubbleText}
      size={14}
      lineHeight={16}
      weight="500"
      color={bubbleTextColor || themePalette.white}
      style={styles.text}
      testID={testID && `${testID}.Text`}
    />
  </View>
)

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    borderRadius: 13.5,
    borderWidth: 0.5,
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[1],
  },
  text: { letterSpacing: -0.81 },
})
