/** Phones only move among what is seen. */
export const isCovered = (_view: object) => false
