import type { RefObject } from 'react'

/** A text field, or what has one in it. */
export type Focusable = RefObject<{ focus(): void; isFocused?(): boolean } | null>

/** Focuses a field at once, so that one can type. */
export type OpenKeyboard = (field: Focusable) => void
