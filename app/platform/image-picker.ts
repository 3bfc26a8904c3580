import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker'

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

/** Opens the device's picker for one photo, or with "any" for a photo or video. Rejects on cancel. */
export async function pickMedia(mediaType: 'photo' | 'any'): Promise<PickedMedia> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: mediaType === 'photo' ? ['images'] : ['images', 'videos'],
    quality: 1,
    // iPhones convert what only they can show: HEIC pictures and HEVC clips.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  })
  if (!assets?.[0]) throw new Error('Nothing was picked.')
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
