/** Focuses a view once what had the focus is gone or covered, unless something else has it by then. */
export type ReturnFocus = (view: object | null) => void
