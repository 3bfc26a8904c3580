import { type Prefixed, partProps } from 'app/design-system/prefixed-props'
import type { TextOrTx } from 'app/i18n/translate'
import { usePageTitle } from 'app/platform/accessibility/page-title'
import { useFittedLine } from 'app/platform/views/fitted-line'
import { type ColorKey, TolvaColorFromKey } from 'app/theme/design-system'
import type { ReactNode } from 'react'
import { type LayoutChangeEvent, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Text } from '../../atoms/text'
import { styles } from './navigation-bar.styles'
import { Slot, type SlotProps } from './slot'
import { useCentredTitle } from './use-centred-title'

type Side = 'left' | 'right'

export type NavigationBarProps = Prefixed<'left' | 'right', SlotProps> & {
  onLeftPress?: () => void
  onRightPress?: () => void
  /** The bar's back button asks whether to discard changes. */
  promptBeforeGoingBack?: boolean
  titleText?: TextOrTx['text']
  titleTx?: TextOrTx['tx']
  titleTxOptions?: TextOrTx['txOptions']
  /** Replaces the title's text. */
  titleComponent?: ReactNode
  titleStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  /** For fading the title in on scroll. */
  titleOpacity?: SharedValue<number>
  backgroundColor?: ColorKey
  containerStyle?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  testID?: string
}

/** The bar at the top of a screen. Its title stays centred. */
export function NavigationBar(props: NavigationBarProps) {
  const { titleOpacity, testID, promptBeforeGoingBack } = props
  const { measure, filler } = useCentredTitle()
  const fitted = useFittedLine(14)
  const title = usePageTitle(Boolean(props.titleComponent || props.titleText || props.titleTx))
  const faded = useAnimatedStyle(() => (titleOpacity ? { opacity: titleOpacity.value } : {}))

  const drawSlot = (side: Side, onPress?: () => void) => {
    const slot = partProps<SlotProps>(props, side)
    return (
      <View testID={testID && `${testID}.${slot.testID ?? side}`} onLayout={measure(side)} style={styles[side]}>
        <Slot {...slot} {...{ side, onPress, promptBeforeGoingBack }} />
      </View>
    )
  }

  return (
    <View
      testID={testID}
      onLayout={props.onLayout}
      style={[
        styles.bar,
        { backgroundColor: TolvaColorFromKey(props.backgroundColor ?? 'navBG') },
        props.containerStyle,
      ]}
    >
      <View style={styles.row}>
        {drawSlot('left', props.onLeftPress)}
        <View style={filler('left')} />
        <Animated.View
          {...title.box}
          testID={testID && `${testID}.TitleView`}
          style={[styles.title, props.titleContainerStyle, faded]}
        >
          {props.titleComponent ?? (
            <Text
              {...fitted}
              {...title.text}
              text={props.titleText}
              tx={props.titleTx}
              txOptions={props.titleTxOptions}
              fontSize="callOut"
              fontFamily="medium"
              numberOfLines={1}
              style={props.titleStyle}
              testID={testID && `${testID}.TitleText`}
            />
          )}
        </Animated.View>
        <View style={filler('right')} />
        {drawSlot('right', props.onRightPress)}
      </View>
    </View>
  )
}
