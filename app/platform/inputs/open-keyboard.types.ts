import type { RefObject } from 'react'

/** A text field, or a component that contains one. */
export type Focusable = RefObject<{ focus(): void; isFocused?(): boolean } | null>

/** Focuses a field at once, and opens the on-screen keyboard. */
export type OpenKeyboard = (field: Focusable) => void
