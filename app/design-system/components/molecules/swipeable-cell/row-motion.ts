export type Side = 'left' | 'right'

/** Milliseconds. */
export const ANIMATION_TIME = 300

/** Moves one row and makes its hidden items reachable, without re-rendering it. */
export interface RowMotion {
  /** The current distance to the right, also during an animation. */
  readonly offset: number
  widthOf(side: Side): number
  /** Without animation, to follow a finger. */
  move(offset: number): void
  glide(offset: number): void
  /** Animates the height to nothing. */
  collapse(): void
  /** Animates the height back. */
  expand(): void
  /** Whether the hidden items can be reached without a swipe. */
  setOpen(isOpen: boolean): void
  /** Moves the focus to the first hidden item. */
  enter(): void
}
