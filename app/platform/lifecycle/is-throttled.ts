/** Phones suspend an app as a whole. */
export const isThrottled = () => false
