import { stripForUpload } from 'app/utils/strip-picture'
import { blankVideoNotes } from 'app/utils/video-notes'
import { IS_IOS } from '../constants'
import { redrawPicture } from './crop-picture'
import type { AppendFile, FormFile } from './form-file.types'
import { LocalFile } from './local-file'

async function cleanPicture({ uri, type, name }: FormFile) {
  const stripped = /png|gif|webp/.test(type) && stripForUpload(await new LocalFile(uri).bytes())
  if (!stripped) return { uri: await redrawPicture(uri), type: 'image/jpeg', name }
  const copy = new LocalFile(`${uri}-${name}`) // next to the picker's own copy, and deleted with it
  await copy.write(stripped.bytes)
  return { uri: copy.uri, type: stripped.type, name }
}

/** Changes the picker's copy in place: a video may be too large for another one. */
async function cleanVideo(file: FormFile) {
  const video = new LocalFile(file.uri).open()
  const read = (at: number, length: number) => {
    video.offset = at
    return video.readBytes(length)
  }
  try {
    for (const { at, bytes } of await blankVideoNotes(read, video.size ?? 0)) {
      video.offset = at
      await video.writeBytes(bytes)
    }
  } finally {
    video.close()
  }
  return file
}

export const appendFile: AppendFile = async (form, part, file) => {
  const { uri, ...sent } = await (file.type.startsWith('image/') ? cleanPicture : cleanVideo)(file)
  const location = IS_IOS ? uri.replace('file://', '') : uri
  form.append(part, { ...sent, uri: location } as unknown as Blob)
}
