import { cleanUpload } from '../pictures/clean-upload'
import { addUpload } from '../world/uploads'
import type { World } from '../world/world'
import { refuse } from './create-router'

export const MAX_UPLOAD = 200 * 1024 * 1024

/** Stores a picture or video, and returns it with its public URL. Refuses everything else. */
export async function keepUpload(world: World, sent: unknown) {
  if (!(sent instanceof File)) throw refuse(400, 'BadRequest')
  if (sent.size > MAX_UPLOAD) throw refuse(413, 'TooLarge')
  const file = await cleanUpload(sent)
  if (!file) throw refuse(400, 'BadRequest', 'Neither a picture nor a video')
  return { file, isVideo: file.type.startsWith('video/'), url: addUpload(world, file) }
}
