import type { Ref } from 'react'

export interface MoreButtonProps {
  /** What it belongs to, for its name: words, or the id of the element with them. */
  of?: string
  labelledBy?: string
  isExpanded?: boolean
  onPress: () => void
  ref?: Ref<HTMLElement>
}
