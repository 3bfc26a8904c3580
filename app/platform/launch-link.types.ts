/** The link that opened the app, if one did; each is given once. */
export type TakeLaunchLink = () => Promise<string | null>
