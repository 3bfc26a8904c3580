import { generalErrorAlert, showGeneralAlert } from 'app/dialogs/alerts'
import { IS_WEB } from 'app/platform/constants'
import { delayUpdate } from 'app/platform/lifecycle/hold-open'
import { cropPicture } from 'app/platform/media/crop-picture'
import { type PickedMedia, pickMedia } from 'app/platform/media/image-picker'
import { type Crop, choosePart, closeCropper } from './crop-request'
import { orGiveUp } from './fetching'

interface ImagePickerOptions {
  mediaType?: 'photo' | 'any'
  /** Lets the user crop to `width` by `height` pixels; the result is a JPEG. */
  cropping?: boolean
  /** Shows a round frame; the picture stays rectangular. */
  cropperCircleOverlay?: boolean
  width?: number
  height?: number
  /** In bytes. */
  maxFileSize?: number
}

const MAX_FILE_SIZE = 200 * 1024 * 1024

/**
 * Picks a file that can be shown and uploaded. Browsers report no size for pictures that they can't decode (HEIC, in
 * most of them), and reject files of unknown types. The server accepts no SVG, only a photo cropped from one.
 */
async function pickReadable(mediaType: 'photo' | 'any', cropping: boolean) {
  const picked = await orGiveUp(pickMedia(mediaType)).catch((error) => {
    if (IS_WEB) showGeneralAlert({ titleTx: 'errors.unreadableFile' })
    else generalErrorAlert()
    throw error
  })
  if (!picked) throw new Error('Nothing was picked.')
  const isReadable = picked.width && (cropping || picked.mime !== 'image/svg+xml')
  if (isReadable || !picked.mime.startsWith('image/')) return picked
  showGeneralAlert({ titleTx: 'errors.unreadableFile' })
  throw new Error('The picture cannot be read.')
}

async function crop(picture: PickedMedia, wanted: Crop) {
  const part = await choosePart(picture, wanted)
  try {
    const { width, height } = wanted
    return await cropPicture(picture, part, { width, height }).finally(closeCropper)
  } catch (error) {
    generalErrorAlert()
    throw error
  }
}

async function pick({
  mediaType = 'any',
  cropping = false,
  cropperCircleOverlay = false,
  width = 500,
  height = 500,
  maxFileSize = MAX_FILE_SIZE,
}: ImagePickerOptions): Promise<PickedMedia> {
  const original = await pickReadable(mediaType, cropping)
  const picked = cropping ? await crop(original, { width, height, isRound: cropperCircleOverlay }) : original
  if (picked.size <= maxFileSize) return picked

  showGeneralAlert({ titleTx: 'errors.maxFileSizeTitle', messageTx: 'errors.maxFileSizeMessage' })
  throw new Error(`Max file size of ${maxFileSize} exceeded - received ${picked.size} bytes`)
}

/**
 * Picks a photo or video. Rejects on cancel, and after failures that were shown to the user. On Android, the picker is
 * another app: closing it counts as a return, which would otherwise install updates.
 */
export const showImagePicker = (options: ImagePickerOptions = {}) => pick(options).finally(delayUpdate())
