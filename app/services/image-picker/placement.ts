import type { PicturePart } from 'app/platform/media/crop-picture'
import { clamp } from 'app/utils/numbers'

interface Size {
  width: number
  height: number
}

/** Position of the picture behind the frame: an offset, and a zoom relative to just filling it. */
export type Placement = {
  x: number
  y: number
  zoom: number
}

const MAX_ZOOM = 5

/** The scale at which a picture just fills the frame. */
export const fillingScale = (picture: Size, frame: Size) =>
  Math.max(frame.width / picture.width, frame.height / picture.height)

/** Clamps the position so that the picture covers the frame. */
export function settle(picture: Size, frame: Size, { x, y, zoom }: Placement): Placement {
  const settledZoom = clamp(zoom, 1, MAX_ZOOM)
  const scale = fillingScale(picture, frame) * settledZoom
  const roomX = (picture.width * scale - frame.width) / 2
  const roomY = (picture.height * scale - frame.height) / 2
  return { x: clamp(x, -roomX, roomX), y: clamp(y, -roomY, roomY), zoom: settledZoom }
}

/** Zooms around the centre of the frame. */
export function enlarge({ x, y, zoom }: Placement, by: number): Placement {
  const enlarged = clamp(zoom * by, 1, MAX_ZOOM)
  return { x: (x * enlarged) / zoom, y: (y * enlarged) / zoom, zoom: enlarged }
}

/** The visible area in the picture's pixels. */
export function partInFrame(picture: Size, frame: Size, { x, y, zoom }: Placement): PicturePart {
  const scale = fillingScale(picture, frame) * zoom
  const width = Math.min(Math.round(frame.width / scale), picture.width)
  const height = Math.min(Math.round(frame.height / scale), picture.height)
  return {
    originX: clamp(Math.round((picture.width - width) / 2 - x / scale), 0, picture.width - width),
    originY: clamp(Math.round((picture.height - height) / 2 - y / scale), 0, picture.height - height),
    width,
    height,
  }
}
