import type { Ref } from 'react'

export interface MoreButtonProps {
  /** What it belongs to, told after its name: words, or the id of the element with them. */
  of?: string
  describedBy?: string
  isExpanded?: boolean
  onPress: () => void
  ref?: Ref<HTMLElement>
}
