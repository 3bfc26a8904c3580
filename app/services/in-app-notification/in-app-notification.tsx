import { Button } from 'app/components/legacy/button'
import { Icon, type IconName } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import type { TxKey } from 'app/i18n/translate'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { styles } from './in-app-notification.styles'

const TIMING = { duration: 200 }
const GAP = 10

export interface InAppNotificationOptions {
  icon?: IconName
  iconSize?: number
  message?: string
  /** Overrides `message`. */
  messageTx?: TxKey
  /** Percent. The button is disabled while it is set. */
  progress?: number
  buttonText?: string
  /** Overrides `buttonText`. */
  buttonTextTx?: TxKey
  onButtonPress?: () => void
  /** Called when the banner hides by itself, not when its button was pressed: commit here what the button can undo. */
  onNotificationHide?: () => Promise<unknown> | undefined
  style?: StyleProp<ViewStyle>
  /** Seconds until it hides. */
  autoHide?: number
}

type InAppNotificationProps = InAppNotificationOptions & { isVisible: boolean }

/** The banner that slides down from the top of the screen. */
export function InAppNotification({
  isVisible,
  icon,
  iconSize = 24,
  message,
  messageTx,
  progress,
  buttonText,
  buttonTextTx,
  onButtonPress,
  style,
}: InAppNotificationProps) {
  const { top } = useSafeAreaInsets()
  const { margin } = usePageColumn()
  const side = margin + moderateScale(10)
  const [height, setHeight] = useState(100)
  /** Ignores rounding: during the slide, phones report slightly varying heights, and each change would restart it. */
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHeight((known) => (Math.abs(layout.height - known) < 1 ? known : layout.height))
  const slid = useAnimatedStyle(
    () => ({
      top: withTiming(isVisible ? top + GAP : -height, TIMING),
      opacity: withTiming(isVisible ? 1 : 0, TIMING),
    }),
    [isVisible, top, height],
  )

  const Words = isVisible ? Announcement : View // remounted each time, to announce repeated texts too
  return (
    <Animated.View
      aria-hidden={!isVisible}
      onLayout={measure}
      style={[styles.card, { left: side, right: side }, !isVisible && styles.hidden, style, slid]}
    >
      {icon ? <Icon icon={icon} size={iconSize} /> : null}
      <Words style={styles.middle}>
        <Text preset="text" tx={messageTx} text={message} />
        {progress ? (
          <View
            accessibilityRole="progressbar"
            accessibilityValue={{ min: 0, max: 100, now: progress }}
            style={styles.track}
          >
            <View style={[styles.fill, { width: `${progress}%` }]} />
          </View>
        ) : null}
      </Words>
      {buttonText || buttonTextTx ? (
        <Button
          preset="transparent"
          tx={buttonTextTx}
          text={buttonText}
          disabled={Boolean(progress)}
          onPress={onButtonPress}
        />
      ) : null}
    </Animated.View>
  )
}
