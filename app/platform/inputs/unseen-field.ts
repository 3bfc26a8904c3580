/** Nobody sees the field, but it can be pressed and read out: below 0.01 iPhones pass over it, and 0.01 is kept as less. */
export const unseenField = { opacity: 0.02, color: 'transparent' } as const
