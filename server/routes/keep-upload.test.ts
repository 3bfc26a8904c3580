/** @jest-environment node */
import { readFileSync } from 'node:fs'
import sharp from 'sharp'
import { uploads } from '../world/uploads'
import { ask } from './rights/ask'
import { form } from './rights/right'
import { setStage } from './rights/stage'

/** An animation of single pixels that claims to be `side` pixels wide and high. */
async function gif(frames: number, side: number) {
  const dots = Buffer.from(Array.from({ length: frames }, (_, at) => (at % 2 ? 255 : 0)))
  const film = { raw: { width: 1, height: frames, channels: 1, pageHeight: 1 } } as const
  const bytes = await sharp(dots, film).gif({ delay: 100 }).toBuffer()
  bytes.writeUInt16LE(side, 6)
  bytes.writeUInt16LE(side, 8)
  return bytes
}

/** 240 pixels wide and high. */
function png(frames: number) {
  const still = readFileSync('app/assets/temp-profile-pic.png')
  const frame = Buffer.from('\0\0\0\0fcTL\0\0\0\0')
  return Buffer.concat([still.subarray(0, 33), ...Array(frames).fill(frame), still.subarray(33)])
}

const large = () => Buffer.concat([png(0), Buffer.alloc(15 * 1024 * 1024)])

test.each([
  ['an animated GIF can be sent to a chat, and becomes a still portrait', () => gif(2, 4000), 200, 200],
  ['a GIF with too many pixels in all its frames is accepted only as a still portrait', () => gif(3, 4000), 413, 200],
  ['a PNG with too many pixels in all its frames is accepted only as a still portrait', () => png(700), 413, 200],
  ['a picture of more than 15 MB is rejected', large, 413, 413],
  [
    'a video can be sent to a chat, but isn’t accepted as a portrait',
    () => readFileSync('server/videos/castle-run.mp4'),
    200,
    400,
  ],
])('%s', async (_, make, chat, portrait) => {
  const world = setStage()
  const file = new File([new Uint8Array(await make())], 'me')
  const message = await ask(world, 'friend', 'POST /dm-contexts/chat/dm/media', form({ file }))
  const known = new Set(uploads(world).keys())
  const answer = await ask(world, 'friend', 'POST /upload-profile-pic', form({ image: file }))
  expect([message.status, answer.status]).toEqual([chat, portrait])
  for (const [name, kept] of uploads(world))
    if (!known.has(name)) expect((await sharp(await kept.arrayBuffer()).metadata()).pages ?? 1).toBe(1)
})
