import { trophy, trophyBg } from 'app/design-system/assets'
import { moderateScale } from 'app/theme/scale'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'

/** Pulses and turns until the popup is gone. */
function animateTrophy(scale: SharedValue<number>, rotation: SharedValue<number>) {
  scale.value = withRepeat(withTiming(1.3, { duration: 1000 }), -1, true)
  rotation.value = withRepeat(withTiming(1, { duration: 10_000, easing: Easing.linear }), -1)
}

export function Trophy() {
  const scale = useSharedValue(1)
  const rotation = useSharedValue(0)
  useEffect(() => animateTrophy(scale, rotation), [scale, rotation])
  const shine = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.value}turn` }, { scale: scale.value }] }))
  return (
    <View style={styles.box}>
      <Animated.Image source={trophyBg} style={[styles.shine, shine]} />
      <Animated.Image source={trophy} resizeMode="contain" style={styles.trophy} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', width: moderateScale(94), height: moderateScale(94) },
  shine: { position: 'absolute', top: 1, width: moderateScale(72), height: moderateScale(72) },
  trophy: { width: moderateScale(70), height: moderateScale(70) },
})
