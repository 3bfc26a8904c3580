import type { Line } from './text-lines'

/** A view's position and size. Edges are listed as left, top, right, bottom. */
export interface Box {
  /** Relative to the parent. */
  x: number
  y: number
  width: number
  height: number
  /** Relative to the window, after scrolling and `transform`. */
  left: number
  top: number
  /** Relative to the window, before scrolling and `transform`. */
  laidOut: { x: number; y: number }
  padding: number[]
  border: number[]
  /** Only for texts and text fields. */
  lines?: Line[]
}

/** Scroll offsets by the scroll view's tag. */
export type Offsets = Map<number, [x: number, y: number]>
