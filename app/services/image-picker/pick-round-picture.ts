import { showImagePicker } from './show-image-picker'

/** Picks the picture of a person or group. Nothing happens after a cancel, or a failure that was shown. */
export const pickRoundPicture = (onPicked: (path: string) => void) =>
  showImagePicker({ mediaType: 'photo', cropping: true, cropperCircleOverlay: true, width: 500, height: 500 }).then(
    ({ path }) => onPicked(path),
    () => {},
  )
