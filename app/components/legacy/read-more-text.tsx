import { color } from 'app/theme'
import { useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text, type TextProps } from './text'

export type ReadMoreTextProps = Omit<TextProps, 'text' | 'style' | 'onLayout'> & {
  text: string
  textStyle?: StyleProp<TextStyle>
  /** Lines shown until the text is expanded. */
  numberOfLines?: number
  readMoreStyle?: StyleProp<TextStyle>
  /** Replaces expanding in place. */
  onPressReadMore?: () => void
}

export const ReadMoreText = (props: ReadMoreTextProps) => <Shortened key={props.text} {...props} />

/** Browsers don't report lines: the text is long when its full height exceeds its clipped one. */
function Shortened({
  textStyle,
  numberOfLines = 3,
  readMoreStyle,
  onPressReadMore,
  ...text
}: Omit<ReadMoreTextProps, 'key'>) {
  const [wholeHeight, setWholeHeight] = useState(0)
  const [isLong, setIsLong] = useState(false)
  const [isExpanded, setIsExpanded] = useState(false)
  const isMeasured = wholeHeight > 0

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout
    if (!isMeasured) setWholeHeight(height)
    else if (!isExpanded) setIsLong(height < wholeHeight - 1)
  }
  return (
    <View>
      <Text
        preset="text"
        {...text}
        numberOfLines={isMeasured && !isExpanded ? numberOfLines : undefined}
        onLayout={measure}
        style={[textStyle, !isMeasured && styles.measured]}
      />
      {isLong ? (
        <Text
          preset="text"
          tx={isExpanded ? 'common.readLess' : 'common.readMore'}
          color={color.activeIcon}
          accessibilityRole="button"
          onPress={onPressReadMore ?? (() => setIsExpanded(!isExpanded))}
          style={readMoreStyle}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ measured: { position: 'absolute', left: 0, right: 0, opacity: 0 } })
