import { SCREEN_WIDTH } from 'app/platform/constants'
import { keepFocus } from 'app/platform/keep-focus'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type ComponentType, useState } from 'react'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '../../atoms/text'

type InlineMentionsProps = {
  MentionsView: ComponentType
  /** What stands before the caret: its height tells where the line being written ends. */
  textBefore: string
  textStyle: TextStyle
  scrolled: number
}

/** The people to mention, right under the line being written. */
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

const styles = StyleSheet.create({
  copy: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, zIndex: -1, pointerEvents: 'none' },
  list: {
    ...DROP_SHADOW_STYLE,
    position: 'absolute',
    right: moderateScale(20),
    width: moderateScale(SCREEN_WIDTH - 60),
    maxHeight: moderateScale(300),
    zIndex: 1,
    borderWidth: 1,
    borderColor: palette.lightGrey,
    backgroundColor: palette.white,
  },
})
