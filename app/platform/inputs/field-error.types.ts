import type { RefObject } from 'react'

/** Marks a field as invalid for screen readers. Returns the id for the element with the error message. */
export type UseFieldError = (field: RefObject<object | null>, isWrong: boolean) => string | undefined
