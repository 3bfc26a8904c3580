/**
 * What to show while there is no data. Loaded data stays visible in any state: some stores return to "pending" when
 * they reload. Undefined before the first request.
 */
export type LoadState = 'pending' | 'done' | 'error' | undefined
