import type { UsePastedFiles } from './pasted-files.types'

/** React Native's own text field takes only text from the clipboard. */
export const usePastedFiles: UsePastedFiles = () => null
