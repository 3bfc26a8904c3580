import { useEffect } from 'react'
import { AccessibilityInfo, View } from 'react-native'
import type { DialogFrameProps } from './dialog-frame.types'

/** Labelling the view would make screen readers read it as one element, so the label is announced instead. */
export function DialogFrame({ label, isOpen = true, onEscape, ...view }: DialogFrameProps) {
  useEffect(() => {
    if (isOpen) AccessibilityInfo.announceForAccessibility(label)
  }, [isOpen])
  return <View {...view} onAccessibilityEscape={onEscape} />
}
