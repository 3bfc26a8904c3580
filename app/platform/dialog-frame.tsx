import { useEffect } from 'react'
import { AccessibilityInfo, View } from 'react-native'
import type { DialogFrameProps } from './dialog-frame.types'

/** Labelling the view would make screen readers read it as one element, so the label is announced instead. */
export function DialogFrame({ label, onEscape, ...view }: DialogFrameProps) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(label), [])
  return <View {...view} onAccessibilityEscape={onEscape} />
}
