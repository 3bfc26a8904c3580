import { type ComponentType, createContext } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The people who can be mentioned, as far as the writing field drives them. */
export interface Mentions {
  readonly mentionsViewVisible: boolean
  /** Who was pressed in the list. */
  readonly selectedResult?: { id: string; username?: string | null } | null
  showMentionsView(): void
  /** Forgets the choice too. */
  hideMentionsView(): void
  search(query: string): void
}

/** Who keeps the people and what lists them. Without it, fields offer nobody. */
export const MentionsContext = createContext<{
  mentions: Mentions
  MentionsView: ComponentType<{ containerStyle?: StyleProp<ViewStyle> }>
} | null>(null)
