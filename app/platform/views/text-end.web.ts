import type { EndOfText } from './text-end.types'

/** Browsers put "…" behind any letter. */
export const endOfText: EndOfText = () => ({})
