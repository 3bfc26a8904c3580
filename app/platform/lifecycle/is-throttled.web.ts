/** Browsers let the timers of a hidden page ring once a minute, while its requests go on. */
export const isThrottled = () => globalThis.document?.visibilityState === 'hidden'
