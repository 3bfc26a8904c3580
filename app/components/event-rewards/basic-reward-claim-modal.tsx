import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { showFailure } from 'app/dialogs/show-failure'
import { goToBadgeManagementScreen } from 'app/go-to'
import type { EventReward, RewardSource } from 'app/models/event-store/event-reward'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { RewardExpiry, RewardHeading } from './reward-claim-parts'
import { RewardPicture } from './reward-picture'

/** Milliseconds until the modal has closed. */
const CLOSING = 500

interface BasicRewardClaimModalProps {
  reward: EventReward
  startConfetti: () => void
  closeModal: () => void
  entryPoint: RewardSource
}

/** For all rewards except codes. */
export const BasicRewardClaimModal = observer(function BasicRewardClaimModal({
  reward,
  startConfetti,
  closeModal,
  entryPoint,
}: BasicRewardClaimModalProps) {
  useEffect(() => {
    const { hasEarned, hasClaimed, hasViewed } = reward
    if (hasViewed) return
    if (hasEarned) void reward.markViewed()
    if (hasClaimed) startConfetti()
  }, [])

  const manageBadges = () => {
    closeModal()
    setTimeout(() => goToBadgeManagementScreen(null), CLOSING)
  }
  const isOwnBadge = Boolean(reward.badge_id) && reward.rewardState === 'claimed'
  return (
    <View style={styles.content}>
      <RewardHeading title={reward.display_name} reward={reward} />
      <RewardPicture reward={reward} size={150} markSize={25} />
      {isOwnBadge ? <Text tx="eventRewards.obtained" fontPreset="SMALL_BOOK" color="onlineGreen" /> : null}
      <Text text={reward.description} fontPreset="SMALL_BOOK" textAlign="center" />
      {isOwnBadge && entryPoint !== 'new-reward-popup' ? (
        <TextButton
          tx="eventRewards.manageBadges"
          fontFamily="bold"
          color="lightBlue"
          hitSlop={15}
          onPress={manageBadges}
        />
      ) : null}
      <ClaimButton {...{ reward, startConfetti, entryPoint }} />
      <RewardExpiry reward={reward} />
      {reward.fulfillmentError ? (
        <Text
          {...(reward.fulfillment_error_message
            ? { text: reward.fulfillment_error_message }
            : { tx: 'eventRewards.rewardErrorText' })}
          fontPreset="TINY_BOOK"
          color="cherryRed"
          textAlign="center"
        />
      ) : null}
    </View>
  )
})

const labels = {
  claimable: 'eventRewards.claim',
  claimed: 'eventRewards.claimed',
  expired: 'eventRewards.timerExpired',
} as const

type ClaimButtonProps = Omit<BasicRewardClaimModalProps, 'closeModal'>

const ClaimButton = observer(({ reward, startConfetti, entryPoint }: ClaimButtonProps) => {
  const { fulfillmentError, isClaiming, rewardState } = reward
  if (rewardState === 'unclaimable' && !fulfillmentError) return null

  const claim = async () => {
    const result = await reward.claimReward(entryPoint)
    if (result.kind === 'ok') startConfetti()
    else showFailure(result)
  }
  return (
    <Button
      tx={fulfillmentError || rewardState === 'unclaimable' ? 'common.error' : labels[rewardState]}
      preset="round_small"
      loading={isClaiming}
      disabled={Boolean(fulfillmentError) || rewardState !== 'claimable'}
      onPress={() => void claim()}
    />
  )
})

const styles = StyleSheet.create({ content: { width: '100%', alignItems: 'center', gap: moderateScale(14) } })
