import { useFocusEffect } from '@react-navigation/native'
import { onBackPress } from 'app/platform/navigation/back-press'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useCallback } from 'react'

/** The device's back button returns to the previous step, up to `count` times, before it closes the page. */
export function useStepBack(count: number, onBack: () => void) {
  const goBack = useStableCallback(onBack)
  useFocusEffect(
    useCallback(() => {
      // One listener for each step back, since each needs its own entry in a browser's history.
      const stops = Array.from({ length: count }, () => onBackPress(() => goBack()))
      return () => {
        for (const stop of stops) stop()
      }
    }, [count, goBack]),
  )
}
