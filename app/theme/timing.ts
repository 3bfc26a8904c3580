/** Milliseconds. */
export const timing = {
  quick: 300,
  /** How long an error is shown. */
  errorMessage: 3000,
} as const
