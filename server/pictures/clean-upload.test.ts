/** @jest-environment node */
import { readFileSync } from 'node:fs'
import { GIFEncoder } from 'gifenc'
import { blankPicture, PLACE, photoWithPlace } from '../testing/photo-with-place'
import { cleanUpload } from './clean-upload'
import { measure } from './measure'

const place = Buffer.from(PLACE)
const u32 = (number: number) => Buffer.from(number.toString(16).padStart(8, '0'), 'hex')

const insert = (file: Buffer, at: number, ...pieces: (Buffer | string)[]) =>
  Buffer.concat([file.subarray(0, at), ...pieces.map((piece) => Buffer.from(piece)), file.subarray(at)])

const png = () => insert(readFileSync('app/assets/temp-profile-pic.png'), 33, u32(place.length), 'eXIf', place, u32(0))

/** An endless animation of two frames, followed by a comment. */
function gif() {
  const { writeFrame, finish, bytes } = GIFEncoder()
  const palette = [
    [0, 0, 0],
    [255, 255, 255],
  ]
  for (const colour of [0, 1]) writeFrame(Uint8Array.of(colour), 1, 1, { palette, delay: 100 })
  finish()
  const file = Buffer.from(bytes())
  return insert(file, file.length - 1, Buffer.of(0x21, 0xfe, place.length), place, Buffer.of(0))
}

const webP = () =>
  blankPicture(2, 2)
    .withExif({ IFD0: { ImageDescription: PLACE } })
    .webp()
    .toBuffer()

/** The location is in a box of its own. */
function video() {
  const clip = readFileSync('server/videos/castle-run.mp4')
  const film = clip.indexOf('moov') - 4
  const end = film + clip.readUInt32BE(film)
  const longer = insert(clip, end, u32(place.length + 8), 'udta', place)
  longer.writeUInt32BE(end - film + place.length + 8, film)
  return longer
}

test.each([
  ['JPEG', photoWithPlace, 'image/jpeg', { width: 20, height: 40 }],
  ['PNG', png, 'image/png', { width: 240, height: 240 }],
  ['GIF', gif, 'image/gif', { width: 1, height: 1 }],
  ['WebP', webP, 'image/webp', { width: 2, height: 2 }],
  ['video', video, 'video/mp4', { width: 480, height: 480 }],
])('a %s loses its location, but keeps its type and size', async (_, make, type, size) => {
  const bytes = await make()
  expect(bytes.includes(PLACE)).toBe(true)
  const clean = await cleanUpload(new File([new Uint8Array(bytes)], 'a', { type: 'image/jpeg' }))
  if (!clean) throw new Error('Refused')
  expect(Buffer.from(await clean.arrayBuffer()).includes(PLACE)).toBe(false)
  expect([clean.type, await measure(clean)]).toEqual([type, size])
})

test('an animation keeps its frames and its looping', async () => {
  const clean = await cleanUpload(new File([new Uint8Array(gif())], 'a'))
  const frames = (await clean?.text())?.match(/NETSCAPE|,\0\0\0\0/g)
  expect(frames).toEqual(['NETSCAPE', ',\0\0\0\0', ',\0\0\0\0'])
})

test.each([
  ['a page', '<!doctype html><script>alert(1)</script>'],
  ['a drawing with a script', '<svg xmlns="http://www.w3.org/2000/svg"><script>alert(1)</script></svg>'],
  ['a photo without an end', Buffer.from('ffd8ffe000104a46494600010100000100010000', 'hex')],
  ['an empty file', ''],
])('%s is rejected even if it is named and typed as a picture', async (_, content) => {
  expect(await cleanUpload(new File([content as string], 'a.png', { type: 'image/png' }))).toBeUndefined()
})
