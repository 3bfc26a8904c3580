let last = 0

/** A logical clock, not a time: comparing moments tells whether a response was requested before a change. */
export const nextSequence = () => ++last
