import type { ChatListMessage } from 'app/models/direct-message-store/dm-message'
import type { ReactElement, Ref } from 'react'

export interface MessageScrollHandle {
  showNewest(isAnimated?: boolean): void
}

export type RenderMessage = (message: ChatListMessage, older?: ChatListMessage, newer?: ChatListMessage) => ReactElement

export interface MessageScrollProps {
  ref: Ref<MessageScrollHandle>
  /** The newest first. */
  messages: readonly ChatListMessage[]
  renderMessage: RenderMessage
  /** With the newest of those that are on the screen. */
  onSeen(newest: ChatListMessage): void
  /** Far from the newest message, or back at it. */
  onAway(isAway: boolean): void
  onNearOldest(): void
  isLoadingMore: boolean
  /** In place of messages. */
  empty: ReactElement
}
