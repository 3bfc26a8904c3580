/** Phones suspend the whole app, not only its timers. */
export const isThrottled = () => false
