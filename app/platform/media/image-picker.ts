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
 * Opens the device's picker for one photo, or with "any" for a photo or video. Null on cancel; rejects if the file
 * can't be read, such as a photo in the cloud while offline.
 */
export async function pickMedia(mediaType: 'photo' | 'any'): Promise<PickedMedia | null> {
  // iPhones would open a second picker over the first, and then lose what is picked in the first.
  if (IS_IOS && performance.now() - openedAt < DOUBLE_PRESS_MS) return null
  openedAt = performance.now()
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: mediaType === 'photo' ? ['images'] : ['images', 'videos'],
    quality: 1,
    // Makes iPhones convert formats that other devices can't show: HEIC pictures and HEVC clips.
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
