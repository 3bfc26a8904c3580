import { LARGEST_PICTURE, stripForUpload } from './strip-picture'

/** A PNG of the given chunks: each name with the length of its empty content. */
function png(pieces: Record<string, number>) {
  const chunks = Object.entries(pieces).map(([name, length]) => {
    const chunk = Buffer.alloc(length + 12)
    chunk.writeUInt32BE(length)
    chunk.write(name, 4)
    return chunk
  })
  return new Uint8Array(Buffer.concat([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'), ...chunks]))
}

test.each([
  ['a small picture', { IDAT: 100, IEND: 0 }, 'image/png'],
  ['a screenshot that is too large', { IDAT: LARGEST_PICTURE, IEND: 0 }, undefined],
  ['a small one with many notes', { IDAT: 100, tEXt: LARGEST_PICTURE, IEND: 0 }, 'image/png'],
  ['a moving one, which would stand still', { acTL: 8, IDAT: LARGEST_PICTURE, IEND: 0 }, 'image/png'],
])('how %s is sent', (_, pieces, type) => {
  expect(stripForUpload(png(pieces))?.type).toBe(type)
})
