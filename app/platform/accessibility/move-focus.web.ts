import type { View } from 'react-native'

/** Moves the keyboard's focus, which screen readers follow. */
export const moveFocus = (view: View | null) => (view as HTMLElement | null)?.focus({ preventScroll: true })
