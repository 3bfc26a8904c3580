import { AccessibilityInfo } from 'react-native'

/** Makes screen readers read the text. On iOS, they finish the current one first. */
export const announce = (words: string) => AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true })
