/** Pages of this machine. Any other site that a developer has open must not reach the server. */
export const isLocal = (origin: string) => /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)
