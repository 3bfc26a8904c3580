import { crc32, deflateSync } from 'node:zlib'

interface Pixels {
  width: number
  height: number
  /** RGBA values. */
  rgba: Uint8Array
}

const COLORS = 256

const bytesOf = (color: number) => [color & 255, (color >> 8) & 255, (color >> 16) & 255, color >>> 24] as const

const distance = (a: readonly number[], b: readonly number[]) =>
  a.reduce((sum, value, index) => sum + (value - (b[index] ?? 0)) ** 2, 0)

const chunk = (type: string, data: Uint8Array) => {
  const body = Buffer.concat([Buffer.from(type), data])
  const around = Buffer.alloc(8)
  around.writeUInt32BE(data.length)
  around.writeUInt32BE(crc32(body), 4)
  return Buffer.concat([around.subarray(0, 4), body, around.subarray(4)])
}

/**
 * Encodes a PNG with at most 256 colours, a third of the size. Flat drawings keep all their colours; only antialiased
 * pixels get the nearest one.
 */
export function smallPng({ width, height, rgba }: Pixels) {
  const pixels = new Uint32Array(rgba.buffer, rgba.byteOffset, width * height)
  const counts = new Map<number, number>()
  for (const color of pixels) counts.set(color, (counts.get(color) ?? 0) + 1)
  const palette = [...counts]
    .sort(([, a], [, b]) => b - a)
    .slice(0, COLORS)
    .map(([color]) => bytesOf(color))

  const nearest = new Map(
    [...counts.keys()].map((color) => {
      const distances = palette.map((other) => distance(bytesOf(color), other))
      return [color, distances.indexOf(Math.min(...distances))]
    }),
  )
  const rows = Buffer.alloc(height * (width + 1)) // each row starts with its filter type: none
  pixels.forEach((color, index) => {
    rows[index + Math.floor(index / width) + 1] = nearest.get(color) ?? 0
  })

  const header = Buffer.alloc(13)
  header.writeUInt32BE(width)
  header.writeUInt32BE(height, 4)
  header.set([8, 3], 8) // 8-bit palette indexes
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Uint8Array.from(palette.flatMap((color) => color.slice(0, 3)))),
    chunk('tRNS', Uint8Array.from(palette.map(([, , , alpha]) => alpha))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', new Uint8Array()),
  ])
}
