import type { UseFieldError } from './field-error.types'

/** Phones tie no texts to fields: an error is announced when it shows. */
export const useFieldError: UseFieldError = () => undefined
