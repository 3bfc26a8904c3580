/** Focuses a view once what had the focus is gone or covered, unless something else has it by then. */
export type ReturnFocus = (view: object | null) => void

/** Focuses a view at once: what has the focus is about to go, and an animation would keep it. */
export type PassFocus = (view: object | null) => void
