import { AccessibilityInfo, type View } from 'react-native'

/** To what a screen reader shall read next. */
export const moveFocus = (view: View | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}
