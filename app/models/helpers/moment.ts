let last = 0

/** Rises with each call. Compared, moments tell whether an answer was asked for before a change. */
export const getMoment = () => ++last
