/** @jest-environment node */
import { readFileSync } from 'node:fs'
import sharp from 'sharp'
import { uploads } from '../world/uploads'
import { ask } from './rights/ask'
import { form } from './rights/right'
import { setStage } from './rights/stage'

/** Frames of a single dot, in a picture that claims to be as wide and high as that. */
async function gif(frames: number, side: number) {
  const dots = Buffer.from(Array.from({ length: frames }, (_, at) => (at % 2 ? 255 : 0)))
  const film = { raw: { width: 1, height: frames, channels: 1, pageHeight: 1 } } as const
  const bytes = await sharp(dots, film).gif({ delay: 100 }).toBuffer()
  bytes.writeUInt16LE(side, 6)
  bytes.writeUInt16LE(side, 8)
  return bytes
}

/** 240 dots wide and high. */
function png(frames: number) {
  const still = readFileSync('app/assets/temp-profile-pic.png')
  const frame = Buffer.from('\0\0\0\0fcTL\0\0\0\0')
  return Buffer.concat([still.subarray(0, 33), ...Array(frames).fill(frame), still.subarray(33)])
}

const large = () => Buffer.concat([png(0), Buffer.alloc(15 * 1024 * 1024)])

test.each([
  ['a moving picture', () => gif(2, 4000), 200, 200],
  ['one with too many dots in all its frames', () => gif(3, 4000), 413, 200],
  ['another kind of it', () => png(700), 413, 200],
  ['one of 15 megabytes', large, 413, 413],
  ['a video', () => readFileSync('server/videos/castle-run.mp4'), 200, 400],
])('%s in a chat, and as a portrait, which never moves', async (_, make, chat, portrait) => {
  const world = setStage()
  const file = new File([new Uint8Array(await make())], 'me')
  const message = await ask(world, 'friend', 'POST /dm-contexts/chat/dm/media', form({ file }))
  const known = new Set(uploads(world).keys())
  const answer = await ask(world, 'friend', 'POST /upload-profile-pic', form({ image: file }))
  expect([message.status, answer.status]).toEqual([chat, portrait])
  for (const [name, kept] of uploads(world))
    if (!known.has(name)) expect((await sharp(await kept.arrayBuffer()).metadata()).pages ?? 1).toBe(1)
})
