/** Phones move the focus to what has opened by themselves. */
export const FocusStart = () => null
