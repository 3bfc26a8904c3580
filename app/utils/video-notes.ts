interface Patch {
  at: number
  bytes: Uint8Array<ArrayBuffer>
}

type Read = (at: number, length: number) => Uint8Array | Promise<Uint8Array>

const FREE = Uint8Array.from('free', (letter) => letter.charCodeAt(0))

/** The boxes to search for metadata, outermost first. */
const HOLDERS = ['moov', 'trak']

/** Long recordings have a few thousand. A file of nothing but boxes would take minutes to read. */
const MOST_BOXES = 50_000

/**
 * Patches that blank a video's metadata, such as where it was filmed; players then skip it. Only the headers of the
 * file's boxes are read, since metadata may be at the very end. Other file formats have none.
 */
export async function blankVideoNotes(read: Read, size: number): Promise<Patch[]> {
  const patches: Patch[] = []
  let boxes = 0
  const lookInto = async (start: number, end: number, level: number) => {
    for (let at = start; at + 8 <= end; ) {
      if (++boxes > MOST_BOXES) throw new Error('Not a video')
      const bytes = await read(at, 16)
      const head = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength)
      const isLong = head.getUint32(0) === 1
      const length = isLong ? Number(head.getBigUint64(8)) : head.getUint32(0) || end - at
      const content = at + (isLong ? 16 : 8)
      const next = at + length
      if (next < content || next > end) break
      const name = String.fromCharCode(...bytes.subarray(4, 8))
      if (name === HOLDERS[level]) await lookInto(content, next, level + 1)
      if (name === 'udta' || name === 'meta')
        patches.push({ at: at + 4, bytes: FREE }, { at: content, bytes: new Uint8Array(next - content) })
      at = next
    }
  }
  await lookInto(0, size, 0)
  return patches
}
