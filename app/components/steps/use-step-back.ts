import { useFocusEffect } from '@react-navigation/native'
import { onBackPress } from 'app/platform/navigation/back-press'
import { useEvent } from 'app/utils/use-event'
import { useCallback } from 'react'

/** The device's back button goes back by a step, so many times, before it closes the page. */
export function useStepBack(count: number, onBack: () => void) {
  const goBack = useEvent(onBack)
  useFocusEffect(
    useCallback(() => {
      // One for each step that back can return to: browsers count history entries.
      const stops = Array.from({ length: count }, () => onBackPress(() => goBack()))
      return () => {
        for (const stop of stops) stop()
      }
    }, [count, goBack]),
  )
}
