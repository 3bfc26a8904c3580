import { ImageViewer } from 'app/components/image-viewer'
import { Image } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import { SCREEN_HEIGHT, SCREEN_WIDTH } from 'app/platform/constants'
import { Pressable } from 'app/platform/touch/pressable'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'

const MOST_HEIGHT = SCREEN_HEIGHT * 0.4

interface Props {
  message: ListedMessage
  onLongPress(): void
}

export function DMImage({ message, onLongPress }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const { image, width_original: width, height_original: height } = message
  if (!image) return null
  const ratio = width && height ? width / height : undefined
  // As wide as the column, unless it would become too high: then narrower, not cut.
  const size = ratio && { width: '100%' as const, maxWidth: MOST_HEIGHT * ratio, aspectRatio: ratio }
  const label = translate('directMessageScreen.picture')
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={label}
        onPress={() => setIsOpen(true)}
        onLongPress={onLongPress}
        style={size || { width: '100%' }}
      >
        <Image
          source={image}
          optimizationParams={{ width: SCREEN_WIDTH }}
          resizeMode="contain"
          withAspectRatio={!ratio}
          style={[
            {
              width: '100%',
              maxHeight: MOST_HEIGHT,
              borderRadius: moderateScale(10),
              backgroundColor: palette.passiveGrey,
            },
            ratio ? { aspectRatio: ratio } : null,
          ]}
        />
      </Pressable>
      {isOpen ? <ImageViewer uri={image} onClose={() => setIsOpen(false)} onLongPress={onLongPress} /> : null}
    </>
  )
}
