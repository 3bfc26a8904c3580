import { translate } from 'app/i18n/translate'
import { Circle, Defs, LinearGradient, Stop, Svg } from 'app/platform/views/svg'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { clamp } from 'app/utils/numbers'
import { type ComponentType, type PropsWithChildren, useId } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

export const backgroundGradient = '#242E3F'
export const progressGradient = palette.primaryGradient

// The library's types lack `children`.
const Definitions = Defs as ComponentType<PropsWithChildren>

interface CircularProgressBarProps {
  size?: number
  strokeWidth?: number
  /** Width of the track visible on each side of the arc. */
  strokePadding?: number
  /** From 0 to 1. */
  progress?: number
  containerStyle?: StyleProp<ViewStyle>
}

/** A progress ring, clockwise from the top. */
export function CircularProgressBar({
  size = 250,
  strokeWidth = 20,
  strokePadding = 8,
  progress = 0,
  containerStyle,
}: CircularProgressBarProps) {
  const gradientId = useId()
  const side = moderateScale(size)
  const width = moderateScale(strokeWidth)
  const padding = moderateScale(strokePadding)
  const ring = { cx: side / 2, cy: side / 2, r: side / 2 - width / 2 - padding, fill: 'none' }
  const circumference = 2 * Math.PI * ring.r
  // At 0 a dot still marks the start.
  const shown = clamp(progress, 0.0001, 1)

  return (
    <View
      style={[{ width: side, height: side }, containerStyle]}
      accessibilityRole="progressbar"
      accessibilityLabel={translate('common.progress')}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(shown * 100) }}
    >
      <Svg width={side} height={side}>
        <Definitions>
          {/* Rotated with the arc by -90 degrees: on screen, the gradient runs from bottom right to top left. */}
          <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1={0} y1={side} x2={side} y2={0}>
            <Stop offset={0} stopColor={progressGradient[0]} />
            <Stop offset={1} stopColor={progressGradient[1]} />
          </LinearGradient>
        </Definitions>
        <Circle {...ring} stroke={backgroundGradient} strokeWidth={width + 2 * padding} />
        <Circle
          {...ring}
          stroke={`url(#${gradientId})`}
          strokeWidth={width}
          strokeLinecap="round"
          strokeDasharray={[circumference, circumference]}
          strokeDashoffset={(1 - shown) * circumference}
          transform={`rotate(-90 ${side / 2} ${side / 2})`}
        />
      </Svg>
    </View>
  )
}
