import type { PicturePart } from 'app/platform/media/crop-picture'
import type { Platform } from '../packages'
import type { Screen } from '../views/screen'
import type { Files } from './files'

interface Photos {
  /** The picker closes before it hands on what was picked: that may have to come from the cloud, or be converted. */
  isReady?: Promise<void>
  /** What was last cut out of a picture. */
  chosen?: PicturePart
}

const cropped = { uri: 'file:///cropped.jpg', width: 500, height: 500, base64: 'AAAA' }

/** The phone's photos: its only clip is picked, or a photo if there is none. */
export function createPhotos(platform: Platform, screen: Screen, files: Files) {
  const photos: Photos = {}
  const picture = {
    crop(part: PicturePart) {
      photos.chosen = part
      return picture
    },
    resize: () => picture,
    renderAsync: async () => ({ saveAsync: async () => cropped }),
  }
  async function pick(options: { preferredAssetRepresentationMode?: string }) {
    if (platform === 'ios') screen.closeSystemPage() // on Android, modals that open meanwhile still show
    await photos.isReady
    // iPhones keep pictures in a format that only they can show.
    const kind = platform === 'ios' && options.preferredAssetRepresentationMode !== 'compatible' ? 'heic' : 'jpeg'
    const photo = { uri: `file:///photo.${kind}`, type: 'image', mimeType: `image/${kind}`, width: 800, height: 600 }
    const [clip] = Object.keys(files)
    return { canceled: false, assets: [clip ? { ...photo, uri: clip, type: 'video', mimeType: 'video/mp4' } : photo] }
  }
  return {
    photos,
    modules: {
      ExpoImageManipulator: { manipulate: () => picture },
      ExponentImagePicker: { launchImageLibraryAsync: pick },
    },
  }
}
