import { readFileSync } from 'node:fs'
import { measure } from './measure'

const clip = readFileSync('server/videos/coins-by-moonlight.mp4')

/** Filmed sideways: the matrix before the size says so. */
function turn(video: Buffer) {
  const turned = Buffer.from(video)
  const end = turned.indexOf('tkhd') - 4 + 92
  turned.writeInt32BE(0, end - 44)
  return turned
}

/** A segment of unknown length with one track, its codec and its size. */
const webM = Buffer.from(
  '1a45dfa3801853806701ffffffffffffff1654ae6b8fae8d868156e088b0820194ba8202ce1f43b67501000000',
  'hex',
)

/** Empty elements, followed by one whose broken length leads back among them. */
const leadingBack = Buffer.from(`ec47d0${'ec80'.repeat(1000)}ec007ffffffffffffc`, 'hex')

test.each([
  ['a clip', 'video/mp4', clip, { width: 640, height: 360 }],
  ['a clip filmed sideways', 'video/quicktime', turn(clip), { width: 360, height: 640 }],
  ['a recording of a browser', 'video/webm', webM, { width: 404, height: 718 }],
  ['a broken recording', 'video/webm', webM.subarray(0, 30), null],
  ['a recording that leads back', 'video/webm', leadingBack, null],
  ['a file that is no video', 'video/mp4', Buffer.from('hello'), null],
])('measuring %s returns its displayed size, or null if it can’t be read', async (_, type, bytes, size) => {
  expect(await measure(new Blob([new Uint8Array(bytes)], { type }))).toEqual(size)
})
