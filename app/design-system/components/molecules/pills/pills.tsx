import { txOrTextToText } from 'app/i18n/translate'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { moderateScale } from 'app/theme/scale'
import { clamp } from 'app/utils/numbers'
import { toggleChoice } from 'app/utils/toggle-choice'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useTimer } from 'app/utils/use-timer'
import { useEffect, useRef, useState } from 'react'
import { FlatList, type NativeScrollEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { EdgeGradient } from '../../atoms/edge-gradient'
import { Pill, type PillProps } from '../../atoms/pill'

type Label = Pick<PillProps, 'text' | 'tx' | 'txOptions' | 'leftAccessory' | 'rightAccessory' | 'textStyle'>
type Look = Pick<
  PillProps,
  'showXIconOnSelected' | 'pillStyle' | 'textStyle' | 'fontPreset' | 'activePillStyle' | 'activeTextStyle'
>

export type PillItem = Label & { style?: StyleProp<ViewStyle> }

export type PillsProps = Look & {
  pills: readonly PillItem[]
  /** Indexes in `pills`, in order of selection. */
  selectedIndicies: readonly number[]
  setSelectedIndicies: (positions: number[]) => void
  isSingleSelect?: boolean
  /** Called after every tap, even when the selection didn't change. */
  onPillTapped?: (position: number) => void
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

const FADE_DISTANCE = 50
const RETRY_MS = 500

/** A horizontal strip of filters that scrolls the selected one into view. */
export function Pills({
  pills,
  selectedIndicies,
  setSelectedIndicies,
  isSingleSelect = false,
  onPillTapped,
  containerStyle,
  pillStyle,
  textStyle,
  testID = 'Pills',
  ...look
}: PillsProps) {
  const list = useRef<FlatList<PillItem>>(null)
  const retry = useTimer()
  const [fade, setFade] = useState(1)
  const isShown = useRef(false)

  const scrollTo = (index: number | undefined, animated = true) => {
    if (index === undefined || !pills[index]) return
    void list.current?.scrollToIndex({ index, animated, viewOffset: SCREEN_WIDTH / 2 - 50 })
  }
  const scrollToFirst = useStableCallback((animated?: boolean) => scrollTo(selectedIndicies[0], animated))

  const only = selectedIndicies.length === 1 ? selectedIndicies[0] : undefined
  useEffect(() => {
    if (only !== undefined && isShown.current) scrollToFirst()
  }, [only])

  const start = () => {
    if (!isShown.current) scrollToFirst(false)
    isShown.current = true
  }

  const tap = (index: number) => {
    scrollTo(index)
    const staysChosen = isSingleSelect && selectedIndicies.includes(index)
    if (!staysChosen) setSelectedIndicies(toggleChoice(selectedIndicies, index, isSingleSelect))
    onPillTapped?.(index)
  }

  const followScroll = ({ contentSize, layoutMeasurement, contentOffset }: NativeScrollEvent) => {
    const left = contentSize.width - layoutMeasurement.width - contentOffset.x
    setFade(clamp(left / FADE_DISTANCE, 0, 1))
  }

  return (
    <EdgeGradient position="right" size={100} style={{ opacity: fade }} containerStyle={styles.strip} testID={testID}>
      <FlatList
        ref={list}
        testID="Discover.Pills.FlatList"
        horizontal
        data={pills}
        extraData={selectedIndicies}
        initialNumToRender={50}
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, containerStyle]}
        keyExtractor={(pill, index) => `${pill.tx || pill.text}-${index}`}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => followScroll(nativeEvent)}
        onContentSizeChange={start}
        onScrollToIndexFailed={() => retry.start(scrollToFirst, RETRY_MS)}
        renderItem={({ item: { style, ...pill }, index }) => (
          <Pill
            {...look}
            {...pill}
            active={selectedIndicies.includes(index)}
            pillStyle={[styles.pill, pillStyle, style]}
            textStyle={[textStyle, pill.textStyle]}
            onPress={() => tap(index)}
            testID={`${testID}.${txOrTextToText(pill)}`}
          />
        )}
      />
    </EdgeGradient>
  )
}

const styles = StyleSheet.create({
  strip: { width: '100%' },
  content: { paddingHorizontal: moderateScale(15), paddingTop: moderateScale(2), paddingBottom: moderateScale(5) },
  pill: { marginHorizontal: moderateScale(5) },
})
