import type { MoreButtonProps } from './more-button.types'

/** Phones have `MoreAction`. */
export const MoreButton = (_: MoreButtonProps) => null
