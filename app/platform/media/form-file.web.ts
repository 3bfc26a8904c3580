import { stripForUpload } from 'app/utils/strip-picture'
import { blankVideoNotes } from 'app/utils/video-notes'
import type { AppendFile } from './form-file.types'

/** Some browsers draw nothing on a larger canvas. */
const MAX_SIDE = 4096

async function redraw(photo: Blob) {
  const bitmap = await createImageBitmap(photo)
  const scale = Math.min(1, MAX_SIDE / Math.max(bitmap.width, bitmap.height))
  const canvas = new OffscreenCanvas(Math.round(bitmap.width * scale), Math.round(bitmap.height * scale))
  canvas.getContext('2d')?.drawImage(bitmap, 0, 0, canvas.width, canvas.height)
  bitmap.close()
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 })
}

async function cleanPicture(picture: Blob) {
  const stripped = stripForUpload(new Uint8Array(await picture.arrayBuffer()))
  return stripped ? new Blob([stripped.bytes], stripped) : redraw(picture)
}

async function cleanVideo(video: Blob, type: string) {
  const read = async (at: number, length: number) => new Uint8Array(await video.slice(at, at + length).arrayBuffer())
  const pieces: BlobPart[] = []
  let end = 0
  for (const { at, bytes } of await blankVideoNotes(read, video.size)) {
    pieces.push(video.slice(end, at), bytes)
    end = at + bytes.length
  }
  return new Blob([...pieces, video.slice(end)], { type })
}

export const appendFile: AppendFile = async (form, part, { uri, type, name }) => {
  const picked = await (await fetch(uri)).blob()
  const clean = type.startsWith('image/') ? await cleanPicture(picked) : await cleanVideo(picked, type)
  form.append(part, new File([clean], name, { type: clean.type }))
}
