import { keepFocus } from 'app/platform/inputs/keep-focus'
import { moderateScale } from 'app/theme/scale'
import { type ComponentType, useState } from 'react'
import { type TextStyle, View } from 'react-native'
import { Text } from '../../atoms/text'
import { styles } from './inline-mentions.styles'

type InlineMentionsProps = {
  MentionsView: ComponentType
  /** The text before the caret, measured to find the bottom of the current line. */
  textBefore: string
  textStyle: TextStyle
  scrolled: number
}

/** The list of people to mention, below the current line. */
export function InlineMentions({ MentionsView, textBefore, textStyle, scrolled }: InlineMentionsProps) {
  const [height, setHeight] = useState<number>()
  return (
    <>
      <View aria-hidden style={styles.copy} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Text text={textBefore} style={textStyle} />
      </View>
      {height === undefined ? null : (
        <View {...keepFocus} style={[styles.list, { top: height - scrolled + moderateScale(10) }]}>
          <MentionsView />
        </View>
      )}
    </>
  )
}
