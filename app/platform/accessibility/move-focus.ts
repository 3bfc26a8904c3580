import { AccessibilityInfo, type View } from 'react-native'

/** Moves the screen reader's focus. */
export const moveFocus = (view: View | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}
