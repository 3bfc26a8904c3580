import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import type { ReactElement, Ref } from 'react'

export interface MessageScrollHandle {
  showNewest(isAnimated?: boolean): void
}

export type RenderMessage = (message: ListedMessage, older?: ListedMessage, newer?: ListedMessage) => ReactElement

export interface MessageScrollProps {
  ref: Ref<MessageScrollHandle>
  /** The newest first. */
  messages: readonly ListedMessage[]
  renderMessage: RenderMessage
  /** Called with the newest message on the screen. */
  onSeen(newest: ListedMessage): void
  /** Called on scrolling: whether the newest message is far away. */
  onAway(isAway: boolean): void
  onNearOldest(): void
  isLoadingMore: boolean
  /** In place of messages. */
  empty: ReactElement
}
