import { useEffect } from 'react'
import { AccessibilityInfo, View } from 'react-native'
import type { DialogFrameProps } from './dialog-frame.types'

/** A view with a name would be read as a whole, so the name is said once. */
export function DialogFrame({ label, onEscape, ...view }: DialogFrameProps) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(label), [])
  return <View {...view} onAccessibilityEscape={onEscape} />
}
