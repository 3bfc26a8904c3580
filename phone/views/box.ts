import type { Line } from './text-lines'

/** Where a view stands. Edges are left, top, right, bottom. */
export interface Box {
  /** In the parent. */
  x: number
  y: number
  width: number
  height: number
  /** In the window: after scrolling and moves by `transform`. */
  left: number
  top: number
  /** In the window as it was laid out: before anything is scrolled or moved. */
  laidOut: { x: number; y: number }
  padding: number[]
  border: number[]
  /** Of texts and fields. */
  lines?: Line[]
}

/** Where lists and pages have been scrolled to, by their tags. */
export type Offsets = Map<number, [x: number, y: number]>
