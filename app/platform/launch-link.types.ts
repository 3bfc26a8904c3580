/** The link that opened the app, if any; each is returned once. */
export type TakeLaunchLink = () => Promise<string | null>
