const START = Buffer.of(0xff, 0xd8)
const END = Buffer.of(0xff, 0xd9)

/** Within a scan, 0xff is followed by 0 or by one of the restart markers. Before a marker it may be repeated. */
const isInScan = (marker: number) => marker === 0 || (marker >= 0xd0 && marker <= 0xd7) || marker === 0xff

const isKept = (marker: number, content: Buffer) => {
  const isNote = marker === 0xfe || (marker >= 0xe1 && marker <= 0xef)
  return !isNote || marker === 0xee || content.subarray(4, 15).toString() === 'ICC_PROFILE' // both affect its colours
}

/** An EXIF segment with nothing but the orientation. */
const orientationNote = (orientation: number) =>
  Buffer.from(
    `ffe1002245786966000049492a000800000001001201030001000000${orientation.toString().padStart(2, '0')}00000000000000`,
    'hex',
  )

/** Removes the camera's metadata, and whatever is hidden after the picture. */
export function stripJpeg(bytes: Buffer<ArrayBuffer>, orientation = 1) {
  const kept = [START]
  if (orientation > 1) kept.push(orientationNote(orientation))
  for (let at = 2; bytes.readUInt8(at + 1) !== END[1]; ) {
    const marker = bytes.readUInt8(at + 1)
    let end = at + 2 + bytes.readUInt16BE(at + 2)
    if (marker === 0xda) while (bytes.readUInt8(end) !== 0xff || isInScan(bytes.readUInt8(end + 1))) end++
    const segment = bytes.subarray(at, end)
    if (isKept(marker, segment)) kept.push(segment)
    at = end
  }
  return Buffer.concat([...kept, END])
}
