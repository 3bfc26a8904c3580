/** Delivers each text that another app shares into this one, once; first the one that launched the app. */
export type SharedText = (onShared: (text: string) => void) => void
