import { onBackPress } from 'app/platform/back-press'
import { palette } from 'app/theme'
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { SlideInRight, SlideOutRight } from 'react-native-reanimated'

const SLIDE = 300

/** Slides over the rest of the sheet; going back by the device's own means closes it first. */
export const SlidePanel = ({ goBack, children }: PropsWithChildren<{ goBack(): void }>) => {
  const onBack = useEffectEvent(goBack)
  useEffect(() => onBackPress(() => onBack()), [])
  return (
    <Animated.View entering={SlideInRight.duration(SLIDE)} exiting={SlideOutRight.duration(SLIDE)} style={styles.panel}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ panel: { ...StyleSheet.absoluteFill, backgroundColor: palette.white } })
