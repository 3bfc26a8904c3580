import type { Ref } from 'react'

export interface MoreButtonProps {
  /** What the button belongs to, read after its name: `of` is the text, `describedBy` the id of an element with it. */
  of?: string
  describedBy?: string
  isExpanded?: boolean
  onPress: () => void
  ref?: Ref<HTMLElement>
}
