import { clamp } from 'app/utils/numbers'
import type { NativeScrollEvent } from 'react-native'
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

/** The distance from the end over which the fade disappears. */
const STRETCH = 100

/** Fades out an end gradient as the list nears its end. */
export const useEndFade = () => {
  const content = useSharedValue(0)
  const container = useSharedValue(0)
  const offset = useSharedValue(0)

  const fade = useAnimatedStyle(() => {
    const below = content.value - container.value - offset.value
    return { opacity: content.value > container.value ? clamp(below / STRETCH, 0, 1) : 0 }
  })
  return {
    fade,
    follow({ contentOffset }: NativeScrollEvent) {
      offset.value = contentOffset.y
    },
    setContentHeight(height: number) {
      content.value = height
    },
    setContainerHeight(height: number) {
      container.value = height
    },
  }
}
