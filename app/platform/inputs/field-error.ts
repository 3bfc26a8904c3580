import type { UseFieldError } from './field-error.types'

/** Phones can't link an error to its field: it is announced when it appears. */
export const useFieldError: UseFieldError = () => undefined
