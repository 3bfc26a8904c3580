export type Side = 'left' | 'right'

/** Milliseconds. */
export const ANIMATION_TIME = 300

/** Moves the views of one row, and opens what lies behind it, without rendering it. */
export interface RowMotion {
  /** To the right; in an animation, where the row is just now. */
  readonly offset: number
  widthOf(side: Side): number
  /** At once, as a finger does. */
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
