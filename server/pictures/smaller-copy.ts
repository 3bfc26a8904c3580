import sharp from 'sharp'

/** The only widths available, whatever is requested: each copy is rendered once. */
const WIDTHS = [160, 320, 640, 1280, 2560]

async function draw(file: File, width: number) {
  const bytes = Buffer.from(await file.arrayBuffer())
  const picture = sharp(bytes, { failOn: 'none' })
  const { autoOrient, pages = 1 } = await picture.metadata()
  const isMoving = pages > 1 || bytes.includes('acTL')
  if (isMoving || autoOrient.width <= width) return
  return new Uint8Array(await picture.autoOrient().resize(width).toBuffer())
}

const copies = new WeakMap<File, Map<number, ReturnType<typeof draw>>>()

/** A copy for a space of that width. Undefined if the picture itself is no larger, or animated. */
export function smallerCopy(file: File, shown: number) {
  const width = WIDTHS.find((one) => one >= shown) ?? 2560
  const drawn = copies.get(file) ?? new Map<number, ReturnType<typeof draw>>()
  copies.set(file, drawn)
  const copy = drawn.get(width) ?? draw(file, width)
  drawn.set(width, copy)
  return copy
}
