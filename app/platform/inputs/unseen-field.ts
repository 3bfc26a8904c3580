/**
 * Makes a field invisible, while it can still be pressed and read aloud. iPhones ignore views with an opacity below
 * 0.01, and 0.01 itself is stored as slightly less.
 */
export const unseenField = { opacity: 0.02, color: 'transparent' } as const
