import { cleanUpload } from '../pictures/clean-upload'
import { measure } from '../pictures/measure'
import { addUpload } from '../world/uploads'
import type { World } from '../world/world'
import { refuse } from './create-router'

export const MAX_UPLOAD = 200 * 1024 * 1024

/** A file of a few bytes may claim any size, and each phone that shows it would make room for that. */
const MAX_PIXELS = 40_000_000

function checkPicture(size: Awaited<ReturnType<typeof measure>>) {
  if (!size) throw refuse(400, 'BadRequest', 'Not a picture that can be read')
  if (size.width * size.height > MAX_PIXELS) throw refuse(413, 'PICTURE_TOO_LARGE')
}

/** Stores a picture or video, and returns its size and public URL. Refuses everything else. */
export async function keepUpload(world: World, sent: unknown) {
  if (!(sent instanceof File)) throw refuse(400, 'BadRequest')
  if (sent.size > MAX_UPLOAD) throw refuse(413, 'TooLarge')
  const file = await cleanUpload(sent)
  if (!file) throw refuse(400, 'BadRequest', 'Neither a picture nor a video')
  const isVideo = file.type.startsWith('video/')
  const size = await measure(file)
  if (!isVideo) checkPicture(size)
  return { size, isVideo, url: addUpload(world, file) }
}
