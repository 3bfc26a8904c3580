import { LARGEST_PICTURE } from 'app/utils/strip-picture'
import { cleanUpload, isVideo } from '../pictures/clean-upload'
import { drawStill } from '../pictures/draw-still'
import { countFrames, measure } from '../pictures/measure'
import { addUpload } from '../world/uploads'
import type { World } from '../world/world'
import { refuse } from './create-router'

export const MAX_UPLOAD = 200 * 1024 * 1024

/** A file of a few bytes may claim any size, and each phone that shows it would allocate the memory. */
const MAX_PIXELS = 40_000_000

const unreadable = () => refuse(400, 'BadRequest', 'Not a picture that can be read')

/** Returns its size. */
async function checkPicture(file: File, mayMove: boolean) {
  const size = await measure(file)
  if (!size) throw unreadable()
  const frames = mayMove ? await countFrames(file) : 1
  if (size.width * size.height * frames > MAX_PIXELS) throw refuse(413, 'PICTURE_TOO_LARGE')
  return size
}

async function readUpload(sent: unknown) {
  if (!(sent instanceof File)) throw refuse(400, 'BadRequest')
  if (sent.size > MAX_UPLOAD) throw refuse(413, 'TooLarge')
  if (sent.size > LARGEST_PICTURE && !(await isVideo(sent))) throw refuse(413, 'PICTURE_TOO_LARGE')
  const file = await cleanUpload(sent)
  if (!file) throw refuse(400, 'BadRequest', 'Neither a picture nor a video')
  return file
}

/** Stores a picture or video, and returns its size and public URL. Refuses everything else. */
export async function keepUpload(world: World, sent: unknown) {
  const file = await readUpload(sent)
  const isVideo = file.type.startsWith('video/')
  const size = isVideo ? await measure(file) : await checkPicture(file, true)
  return { size, isVideo, url: addUpload(world, file) }
}

/** Stores a portrait as a still picture, since it appears next to everything the user does. Returns the public URL. */
export async function keepPortrait(world: World, sent: unknown) {
  const file = await readUpload(sent)
  await checkPicture(file, false)
  const still = await drawStill(file).catch(() => {
    throw unreadable()
  })
  return addUpload(world, still)
}
