import { launchImageLibraryAsync } from 'expo-image-picker'

export interface PickedMedia {
  /** Where the file lies on this device. */
  path: string
  mime: string
  width: number
  height: number
  /** In bytes. */
  size: number
  /** Of a video, in milliseconds. */
  duration?: number | null
}

/** One photo, or with "any" a photo or a video, from the device's own picker. Rejects when the user cancels. */
export async function pickMedia(mediaType: 'photo' | 'any'): Promise<PickedMedia> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: mediaType === 'photo' ? ['images'] : ['images', 'videos'],
    quality: 1,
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
