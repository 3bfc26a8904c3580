import type { TextOrTx, TxKey, TxOptions } from 'app/i18n/translate'
import { type ColorKey, palette, TolvaColorFromKey } from 'app/theme/design-system'
import { useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { Failure } from '../atoms/failure'
import { FlexView, type FlexViewProps } from '../atoms/flex-view'
import { Loader } from '../atoms/loader'
import { Text } from '../atoms/text'

type LoadingViewProps = FlexViewProps & {
  loading?: boolean
  color?: ColorKey
  size?: number
  /** Fade durations in milliseconds. */
  fadeInDelay?: number
  fadeInDuration?: number
  fadeOutDelay?: number
  fadeOutDuration?: number
  /** Shows an error message over the content once loading has ended. */
  error?: boolean
  errorTx?: TxKey | ''
  errorTxOptions?: TxOptions
  errorText?: TextOrTx['text']
  /** Adds a retry button, for whole pages. */
  onRetry?: () => void
  loadingOverlayContainerStyle?: StyleProp<ViewStyle>
}

/** Overlays its content with a loader or an error message. */
export function LoadingView({
  loading = false,
  color = 'tolvaBlue',
  size = 30,
  fadeInDelay = 0,
  fadeInDuration = 0,
  fadeOutDelay = 0,
  fadeOutDuration = 500,
  error,
  errorTx = 'common.somethingWentWrong',
  errorTxOptions,
  errorText,
  onRetry,
  loadingOverlayContainerStyle,
  children,
  ...box
}: LoadingViewProps) {
  const opacity = useSharedValue(loading ? 1 : 0)
  const [cover, setCover] = useState<'whole' | 'fading' | 'gone'>(loading ? 'whole' : 'gone')
  const [change, setChange] = useState({ loading, at: 0 })
  if (change.loading !== loading) setChange({ loading, at: Date.now() })
  const look = useAnimatedStyle(() => ({ opacity: opacity.value }))
  const [delay, duration] = loading ? [fadeInDelay, fadeInDuration] : [fadeOutDelay, fadeOutDuration]

  useEffect(() => {
    if (!loading && !change.at) return // the overlay was never shown
    // Rendering the content may have used up some of the delay on a slow device.
    const rest = Math.max(change.at + delay - Date.now(), 0)
    opacity.value = withDelay(rest, withTiming(loading ? 1 : 0, { duration }))
    if (loading) return setCover('whole')
    const timers = [setTimeout(() => setCover('fading'), rest), setTimeout(() => setCover('gone'), rest + duration)]
    return () => timers.forEach(clearTimeout)
  }, [loading, change, delay, duration, opacity])

  return (
    <FlexView {...box}>
      {children}
      {error && !loading ? (
        <FlexView absoluteFill centerAll backgroundColor="white">
          {onRetry ? (
            <Failure tx={errorTx || undefined} onRetry={onRetry} />
          ) : (
            <Text text={errorText} tx={errorTx} txOptions={errorTxOptions} fontPreset="SMALL_BOOK" textAlign="center" />
          )}
        </FlexView>
      ) : null}
      <Animated.View
        pointerEvents={loading || cover === 'whole' ? 'auto' : 'none'}
        aria-hidden={!loading}
        style={[styles.cover, loadingOverlayContainerStyle, look]}
      >
        {cover === 'gone' ? null : <Loader color={TolvaColorFromKey(color)} size={size} />}
      </Animated.View>
    </FlexView>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
})
