import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker'
import { IS_IOS } from '../constants'

export interface PickedMedia {
  /** Path of the file on this device. */
  path: string
  mime: string
  width: number
  height: number
  /** In bytes. */
  size: number
  /** Duration of a video, in milliseconds. */
  duration?: number | null
}

/** The longest pause within a double press. */
const DOUBLE_PRESS_MS = 750
let openedAt = Number.NEGATIVE_INFINITY

/**
 * Opens the device's picker for one photo, or with "any" for a photo or video. Null on cancel; rejects if what was picked
 * can't be read, as a photo in the cloud without a network.
 */
export async function pickMedia(mediaType: 'photo' | 'any'): Promise<PickedMedia | null> {
  // An iPhone would open a second one over the first, and lose what is picked in that.
  if (IS_IOS && performance.now() - openedAt < DOUBLE_PRESS_MS) return null
  openedAt = performance.now()
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: mediaType === 'photo' ? ['images'] : ['images', 'videos'],
    quality: 1,
    // iPhones convert what only they can show: HEIC pictures and HEVC clips.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  })
  if (!assets?.[0]) return null
  const { uri, type, mimeType, width, height, fileSize = 0, duration } = assets[0]
  return {
    path: uri,
    mime: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
    width,
    height,
    size: fileSize,
    duration,
  }
}
