/** Browsers throttle a hidden page's timers to one a minute, but not its requests. */
export const isThrottled = () => globalThis.document?.visibilityState === 'hidden'
