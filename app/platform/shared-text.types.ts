/** Hands over each text that another app shares into this one, once; first the one that opened the app. */
export type SharedText = (onShared: (text: string) => void) => void
