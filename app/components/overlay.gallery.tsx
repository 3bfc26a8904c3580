import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { BlurModal } from './blur-modal'
import { ConfirmationOverlay } from './confirmation-overlay'
import { Image } from './image'
import { Button } from './legacy/button'
import { Text } from './legacy/text'
import { Overlay } from './overlay'

const layers = ['Overlay', 'Confirmation', 'Modal'] as const

export default () => {
  const [shown, setShown] = useState<(typeof layers)[number]>()
  const hide = () => setShown(undefined)
  return (
    <Sample name="Each over the whole screen">
      {layers.map((layer) => (
        <Button key={layer} preset="transparent" text={layer} onPress={() => setShown(layer)} />
      ))}
      <Overlay isVisible={shown === 'Overlay'} style={{ justifyContent: 'center' }}>
        <Text text="Dimmed. Press here." align="center" accessibilityRole="button" onPress={hide} />
      </Overlay>
      <ConfirmationOverlay
        isVisible={shown === 'Confirmation'}
        interval={2}
        onHide={hide}
        icon="checkMark"
        tx="community.invitesSent"
      />
      <BlurModal isVisible={shown === 'Modal'} onHide={hide}>
        <Image source={PICTURE} withAspectRatio style={{ width: '90%' }} />
      </BlurModal>
    </Sample>
  )
}
