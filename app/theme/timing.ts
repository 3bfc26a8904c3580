/** Milliseconds. */
export const timing = {
  quick: 300,
  /** How long an error stays before it is cleared. */
  errorMessage: 3000,
} as const
