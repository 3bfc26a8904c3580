import { useStores } from 'app/models/root-store/root-store-context'
import { useMeasuredHeight } from 'app/platform/views/measured-height'
import { makeTransparent, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { createHitSlop } from 'app/utils/hit-slop'
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EdgeGradient } from './edge-gradient'
import { TextButton } from './text-button'
import { TextWithEntities, type TextWithEntitiesProps } from './text-with-entities'

type ReadMoreTextProps = Omit<TextWithEntitiesProps, 'textWithEntities'> & {
  text: string
  /** Height of the clipped text. */
  collapsedHeight?: number
  /** URLs become links. */
  supportTextWithEntities?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A text that is clipped until expanded. */
export function ReadMoreText({
  text,
  collapsedHeight = 50,
  supportTextWithEntities = false,
  containerStyle,
  ...props
}: ReadMoreTextProps) {
  const { makeTextWithEntities } = useReadMoreTextHelper()
  const [isCollapsed, setIsCollapsed] = useState(true)
  const [height, textProps] = useMeasuredHeight()

  const limit = moderateScale(collapsedHeight)
  /** A slightly longer text is shown in full: the button would take as much space. */
  const isLong = height === undefined || height > limit + moderateScale(24)
  const isCut = isLong && isCollapsed
  const content = { text, entities: [] }
  return (
    <View style={containerStyle}>
      <EdgeGradient
        size={40}
        startColor={clear}
        endColor={isCut ? palette.white : clear}
        containerStyle={isCut ? { height: limit, overflow: 'hidden' } : { height }}
      >
        <View {...textProps} style={styles.text}>
          <TextWithEntities
            {...props}
            textWithEntities={supportTextWithEntities ? makeTextWithEntities(content) : content}
          />
        </View>
      </EdgeGradient>
      {isLong ? (
        <TextButton
          tx={isCollapsed ? 'common.readMore' : 'common.readLess'}
          hitSlop={createHitSlop(10)}
          onPress={() => setIsCollapsed(!isCollapsed)}
          style={[styles.toggle, { opacity: height === undefined ? 0 : 1 }]}
        />
      ) : null}
    </View>
  )
}

export const useReadMoreTextHelper = () => {
  const { contentStore } = useStores()
  return { makeTextWithEntities: contentStore.makeTextWithEntities }
}

const clear = makeTransparent(palette.white)

const styles = StyleSheet.create({
  // Positioned absolutely, to measure its full height.
  text: { position: 'absolute', top: 0, left: 0, right: 0 },
  toggle: { alignSelf: 'flex-start', marginTop: moderateScale(12) },
})
