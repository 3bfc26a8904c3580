import { Image, TextButton } from 'app/design-system'
import type { PickedMedia } from 'app/platform/media/image-picker'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { ImageCropperHost } from './image-cropper-host'
import { showImagePicker } from './show-image-picker'

const kinds = {
  'A round avatar': { cropperCircleOverlay: true },
  'A wide banner': { width: 1125, height: 375 },
}

export default () => {
  const [picked, setPicked] = useState<PickedMedia>()
  return (
    <Sample name="Pick a photo and choose a part of it">
      {Object.entries(kinds).map(([text, options]) => (
        <TextButton
          key={text}
          text={text}
          onPress={() =>
            void showImagePicker({ mediaType: 'photo', cropping: true, ...options }).then(setPicked, () => {})
          }
        />
      ))}
      {picked ? (
        <Image source={{ uri: picked.path }} style={{ width: 300, height: (300 * picked.height) / picked.width }} />
      ) : null}
      <ImageCropperHost />
    </Sample>
  )
}
