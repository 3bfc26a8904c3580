import { cropPicture } from 'app/platform/crop-picture'
import { type PickedMedia, pickMedia } from 'app/platform/image-picker'
import { generalErrorAlert, showGeneralAlert } from 'app/utils/alerts'
import { type Crop, choosePart } from './crop-request'

interface ImagePickerOptions {
  mediaType?: 'photo' | 'any'
  /** Let the user choose a part of `width` by `height` pixels, which then is a JPEG. */
  cropping?: boolean
  /** Show that part as a circle; the picture stays a rectangle. */
  cropperCircleOverlay?: boolean
  width?: number
  height?: number
  /** In bytes. */
  maxFileSize?: number
}

const MAX_FILE_SIZE = 200 * 1024 * 1024

async function crop(picture: PickedMedia, wanted: Crop) {
  const part = picture.width ? await choosePart(picture, wanted) : undefined
  try {
    if (!part) throw new Error('The picture cannot be read.')
    return await cropPicture(picture.path, part, { width: wanted.width, height: wanted.height })
  } catch (error) {
    generalErrorAlert()
    throw error
  }
}

/** Lets the user pick a photo or a video. Rejects when they cancel, and for a failure that they have been told of. */
export async function showImagePicker({
  mediaType = 'any',
  cropping = false,
  cropperCircleOverlay = false,
  width = 500,
  height = 500,
  maxFileSize = MAX_FILE_SIZE,
}: ImagePickerOptions = {}): Promise<PickedMedia> {
  const original = await pickMedia(mediaType)
  const picked = cropping ? await crop(original, { width, height, isRound: cropperCircleOverlay }) : original
  if (picked.size <= maxFileSize) return picked

  showGeneralAlert({ titleTx: 'errors.maxFileSizeTitle', messageTx: 'errors.maxFileSizeMessage' })
  throw new Error(`Max file size of ${maxFileSize} exceeded - received ${picked.size} bytes`)
}
