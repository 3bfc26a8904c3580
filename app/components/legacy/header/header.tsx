import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { useCentredTitle } from 'app/design-system/components/molecules/navigation-bar/use-centred-title'
import { type Prefixed, partProps } from 'app/design-system/prefixed-props'
import { type TxKey, type TxOptions, translate } from 'app/i18n/translate'
import { usePageTitle } from 'app/platform/accessibility/page-title'
import type { PageTitle } from 'app/platform/accessibility/page-title.types'
import { useFittedLine } from 'app/platform/views/fitted-line'
import type { ReactNode } from 'react'
import {
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Text, type TextPreset } from '../text'
import { styles } from './header.styles'
import { HeaderControl, type HeaderControlProps } from './header-control'

export type HeaderProps = Prefixed<'left' | 'right', Omit<HeaderControlProps, 'onPress'>> & {
  onLeftPress?: () => void
  onRightPress?: () => void
  /** A picture as the left control, and the initials shown without one. */
  profilePicUri?: string | null
  altLetter?: string
  headerText?: string
  headerTx?: TxKey
  headerTxOptions?: TxOptions
  titleStylePreset?: TextPreset
  titleStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  /** For fading the title in on scroll. */
  titleOpacity?: SharedValue<number>
  /** Replaces the title's text. */
  headerImageSrc?: ImageSource
  headerImageStyle?: StyleProp<ImageStyle>
  titleComponent?: ReactNode
  /** A thin line under the header. */
  headerShadow?: boolean
  style?: StyleProp<ViewStyle>
  controlWrapperStyle?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  testID?: string
  /** Shown below the row of controls. */
  children?: ReactNode
}

/** The bar at the top of a screen. Its title stays centred. */
export function Header(props: HeaderProps) {
  const { titleOpacity, testID, profilePicUri, altLetter } = props
  const title = usePageTitle(Boolean(props.titleComponent || props.headerText || props.headerTx))
  const faded = useAnimatedStyle(() => (titleOpacity ? { opacity: titleOpacity.value } : {}))

  const { measure, filler } = useCentredTitle()

  const drawControl = (side: 'left' | 'right', onPress?: () => void) => {
    const control = partProps<HeaderControlProps>(props, side)
    return (
      <View
        onLayout={measure(side)}
        style={[styles[side], props.controlWrapperStyle]}
        testID={testID && `${testID}.${side}`}
      >
        <HeaderControl {...control} onPress={onPress} {...(side === 'left' && { profilePicUri, altLetter })} />
      </View>
    )
  }

  return (
    <View onLayout={props.onLayout} style={[styles.header, props.headerShadow && styles.shadow, props.style]}>
      <View style={styles.row} testID={testID}>
        {drawControl('left', props.onLeftPress)}
        <View style={filler('left')} />
        <Animated.View {...title.box} style={[styles.title, props.titleContainerStyle, faded]}>
          <Title {...props} {...title.text} />
        </Animated.View>
        <View style={filler('right')} />
        {drawControl('right', props.onRightPress)}
      </View>
      <View style={styles.below}>{props.children}</View>
    </View>
  )
}

const Title = ({ accessibilityRole, ...props }: HeaderProps & PageTitle['text']) => {
  const fitted = useFittedLine(14)
  if (props.headerImageSrc) {
    return (
      <Image source={props.headerImageSrc} resizeMode="contain" style={[styles.titleImage, props.headerImageStyle]} />
    )
  }
  return (
    props.titleComponent ?? (
      <Text
        {...fitted}
        accessibilityRole={accessibilityRole}
        preset={props.titleStylePreset}
        text={props.headerText || translate(props.headerTx, props.headerTxOptions)}
        numberOfLines={1}
        style={[styles.titleText, props.titleStyle]}
      />
    )
  )
}
