import type { MoreButtonProps } from './more-button.types'

/** Not needed on phones, which use `MoreAction`. */
export const MoreButton = (_: MoreButtonProps) => null
