import { Confetti } from 'app/design-system/components/atoms/confetti'
import { BlurModalBox } from 'app/design-system/components/molecules/blur-modal-box'
import type { EventReward, RewardSource } from 'app/models/event-store/event-reward'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { type ComponentProps, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BasicRewardClaimModal } from './basic-reward-claim-modal'
import { CodeRedemptionModal } from './code-redemption-modal'

type EventRewardClaimModalProps = Omit<ComponentProps<typeof BlurModalBox>, 'children' | 'siblingComponent'> & {
  reward: EventReward
  entryPoint: RewardSource
  isVisible: boolean
  closeOnPress: () => void
}

/** Shows one reward, to claim it or to read its code. */
export function EventRewardClaimModal({ reward, entryPoint, ...modal }: EventRewardClaimModalProps) {
  const { isVisible, closeOnPress } = modal
  const [hasConfetti, setHasConfetti] = useState(false)
  // A claim may succeed after the modal was closed.
  const startConfetti = useStableCallback(() => setHasConfetti(isVisible))

  useEffect(() => {
    if (isVisible) trackHeapEvent({ name: 'event-reward-modal-viewed', payload: { source: entryPoint } })
    else setHasConfetti(false)
  }, [isVisible, entryPoint])

  return (
    <BlurModalBox
      {...modal}
      siblingComponent={
        <View style={styles.confetti}>{hasConfetti ? <Confetti onEnd={() => setHasConfetti(false)} /> : null}</View>
      }
    >
      {reward.type === 'code' ? (
        <CodeRedemptionModal {...{ reward, startConfetti, entryPoint }} />
      ) : (
        <BasicRewardClaimModal {...{ reward, startConfetti, entryPoint }} closeModal={closeOnPress} />
      )}
    </BlurModalBox>
  )
}

const styles = StyleSheet.create({ confetti: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'none' } })
