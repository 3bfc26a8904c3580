/** "done" once the data has loaded, even if a later load fails. Undefined before the first request. */
export type LoadState = 'pending' | 'done' | 'error' | undefined
