import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { type RefObject, use, useEffect } from 'react'
import type { TextInput } from 'react-native'

/** Focuses the step's field when the step appears, and again after a failed request. */
export function useStepFocus(field: RefObject<TextInput | null>, isUnderWay: boolean) {
  const isOnScreen = use(IsOnScreen)
  useEffect(() => {
    if (!isOnScreen || isUnderWay) return
    const timer = focusKeyboard(field)
    return () => clearTimeout(timer)
  }, [field, isOnScreen, isUnderWay])
}
