import type { RefObject } from 'react'

/** Marks a field as wrong for screen readers. Returns the id for the element with the error's words. */
export type UseFieldError = (field: RefObject<object | null>, isWrong: boolean) => string | undefined
