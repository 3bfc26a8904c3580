import type { View } from 'react-native'

/** Of the keyboard, and of screen readers with it. */
export const moveFocus = (view: View | null) => (view as HTMLElement | null)?.focus({ preventScroll: true })
