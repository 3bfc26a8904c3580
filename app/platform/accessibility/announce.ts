import { AccessibilityInfo } from 'react-native'

/** Read aloud by screen readers, after what they are reading just now. */
export const announce = (words: string) => AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true })
