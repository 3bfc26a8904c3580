/** The link that opened the app, if it is still to be followed. */
export type TakeLaunchLink = () => Promise<string | null>
