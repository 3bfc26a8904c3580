/** Allows pages of this machine only: other sites open in a developer's browser must not reach the server. */
export const isLocal = (origin: string) => /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)
