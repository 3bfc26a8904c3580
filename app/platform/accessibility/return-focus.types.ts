/** Focuses a view once what had the focus is gone or covered, unless something else has it by then. */
export type ReturnFocus = (view: object | null) => void

/** Focuses a view at once, for when the focused element is about to go but would keep the focus during an animation. */
export type PassFocus = (view: object | null) => void
