import { Confetti } from 'app/design-system/components/atoms/confetti'
import { Image } from 'app/design-system/components/atoms/image'
import { Line } from 'app/design-system/components/atoms/line'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { BlurModalBox } from 'app/design-system/components/molecules/blur-modal-box'
import type { Event } from 'app/models/event-store/event'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

interface EventJoinedModalProps {
  event?: Event
  isVisible: boolean
  closeOnPress: () => void
}

/** Congratulates the user on joining an event. The confetti falls only once. */
export function EventJoinedModal({ event, isVisible, closeOnPress }: EventJoinedModalProps) {
  const [hasConfetti, setHasConfetti] = useState(true)
  return (
    <BlurModalBox
      isVisible={isVisible}
      titleTx="eventDetails.hooray"
      closeOnPress={closeOnPress}
      siblingComponent={hasConfetti ? <Confetti startDelay={500} onEnd={() => setHasConfetti(false)} /> : null}
    >
      <Line style={styles.line} />
      <Image source={event?.img_url} resizeMode="cover" style={styles.picture} />
      <Text
        tx="eventDetails.successfullyJoined"
        txOptions={{ eventName: event?.name ?? '' }}
        fontFamily="book"
        fontSize="subBody"
        textAlign="center"
        style={styles.words}
      />
      <TextButton
        tx="eventDetails.backToEvent"
        fontFamily="bold"
        fontSize="subBody"
        hitSlop={30}
        onPress={closeOnPress}
      />
    </BlurModalBox>
  )
}

const styles = StyleSheet.create({
  line: { marginVertical: moderateScale(16) },
  picture: { width: 128, height: 72, borderRadius: 6 },
  words: { marginTop: 16, marginBottom: 20 },
})
