import { Path, Svg } from 'app/platform/views/svg'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useOrnament } from 'app/utils/use-endless'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'

const dark = { opacity: 0, transform: [{ scale: 0.4 }, { rotate: '0deg' }] }
const bright = { opacity: 1, transform: [{ scale: 1 }, { rotate: '30deg' }] }
const twinkle = { '0%': dark, '31%': bright, '75%': dark, '100%': dark }

const stars = [
  { size: 14, left: 24, top: 2, delay: 0 },
  { size: 9, left: 13, top: 0, delay: 500 },
  { size: 7, left: 33, top: 17, delay: 900 },
]

type Place = (typeof stars)[number]

const Star = ({ size, left, top, delay }: Place) => {
  const shining = useOrnament(twinkle, 1600, { animationDelay: delay, animationFillMode: 'backwards' })
  const side = moderateScale(size)
  return (
    <Animated.View style={[styles.star, { left: moderateScale(left), top: moderateScale(top) }, shining]}>
      <Svg viewBox="0 0 24 24" width={side} height={side}>
        <Path d="M12 0c1 7 5 11 12 12-7 1-11 5-12 12-1-7-5-11-12-12 7-1 11-5 12-12" fill={palette.cautionYellow} />
      </Svg>
    </Animated.View>
  )
}

/** An animated hint at a tab that was never opened. */
export const Sparkle = () => (
  <View aria-hidden testID="sparkle" style={styles.sparkle}>
    {stars.map((star) => (
      <Star key={star.delay} {...star} />
    ))}
  </View>
)

const SIDE = 40

const styles = StyleSheet.create({
  sparkle: {
    position: 'absolute',
    pointerEvents: 'none',
    width: moderateScale(SIDE),
    height: moderateScale(SIDE),
    transform: [{ translateX: moderateScale(10) }, { translateY: moderateScale(-5) }],
  },
  star: { position: 'absolute' },
})
