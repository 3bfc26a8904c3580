import { type ComponentType, createContext } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The state of a mention search, as the input field uses it. */
export interface Mentions {
  readonly mentionsViewVisible: boolean
  /** The person that was selected in the list. */
  readonly selectedResult?: { id: string; username?: string | null } | null
  /** The row that Enter selects; negative for none. */
  readonly activeIndex: number
  /** For the arrow keys. Like `selectActive`, returns false if there is nobody to select. */
  moveActive(step: 1 | -1): boolean
  selectActive(): boolean
  showMentionsView(): void
  /** Resets the selection too. */
  hideMentionsView(): void
  search(query: string): void
}

/** Provides the people and the list that shows them. Without it, fields offer no mentions. */
export const MentionsContext = createContext<{
  mentions: Mentions
  MentionsView: ComponentType<{ containerStyle?: StyleProp<ViewStyle> }>
} | null>(null)
