import { formatDate } from 'app/dates/dates'
import { sadVerificationMascot } from 'app/design-system/assets'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Image } from 'app/design-system/components/atoms/image'
import { Loader } from 'app/design-system/components/atoms/loader'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { translate } from 'app/i18n/translate'
import type { EventReward, RewardSource } from 'app/models/event-store/event-reward'
import { copyText } from 'app/platform/sharing/clipboard'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RewardExpiry, RewardHeading } from './reward-claim-parts'

interface CodeRedemptionModalProps {
  reward: EventReward
  startConfetti: () => void
  entryPoint: RewardSource
}

/** A redemption code, hidden until its owner wants to read it. */
export const CodeRedemptionModal = observer(function CodeRedemptionModal(props: CodeRedemptionModalProps) {
  const { reward } = props
  const hasNone = reward.rewardState === 'claimed' && reward.hasViewed && reward.ranOutOfCodes
  return (
    <View style={styles.content}>
      <RewardHeading title={reward.rewardCodeTitle} reward={reward} />
      <MainLine {...props} />
      {hasNone ? null : (
        <>
          <Text text={reward.rewardCodeDescription} fontPreset="SMALL_BOOK" textAlign="center" />
          <Text text={getDisclaimer(reward)} fontPreset="TINY_BOOK" color="darkGrey" textAlign="center" />
        </>
      )}
      <RewardExpiry reward={reward} />
    </View>
  )
})

const getDisclaimer = ({ codeSingleUse, codeExpirationDate }: EventReward) =>
  [
    translate('eventRewards.termsAndRestrictions'),
    codeSingleUse && translate('eventRewards.singleUseCode'),
    codeExpirationDate && translate('eventRewards.validUntilDate', { date: formatDate(codeExpirationDate) }),
  ]
    .filter(Boolean)
    .join(' ')

const look = { fontPreset: 'CALLOUT_BOLD', textAlign: 'center' } as const

const MainLine = observer(({ reward, startConfetti, entryPoint }: CodeRedemptionModalProps) => {
  const { rewardState, hasViewed, ranOutOfCodes, code } = reward
  if (rewardState === 'expired') return <Text tx="eventRewards.timerExpired" color="grey" {...look} />
  if (rewardState === 'unclaimable') return <Text tx="eventRewards.codeLocked" color="grey" {...look} />
  if (rewardState === 'claimable' || !hasViewed) return <RevealButton {...{ reward, startConfetti, entryPoint }} />
  if (ranOutOfCodes)
    return (
      <>
        <Image source={sadVerificationMascot} resizeMode="contain" style={styles.mascot} />
        <Text tx="eventRewards.outOfCodes" fontPreset="SMALL_BOOK" textAlign="center" />
      </>
    )
  return code ? <Code code={code} /> : null
})

const RevealButton = observer(({ reward, startConfetti, entryPoint }: CodeRedemptionModalProps) => {
  const [isRevealing, setIsRevealing] = useState(false)

  /** Claims the reward and marks it as viewed. After a failure, a retry skips what has already succeeded. */
  const save = async () => {
    const claimed = reward.hasClaimed ? undefined : await reward.claimReward(entryPoint)
    if (claimed && claimed.kind !== 'ok') return claimed
    return reward.hasViewed ? undefined : reward.markViewed()
  }
  const reveal = async () => {
    setIsRevealing(true)
    const result = await save()
    setIsRevealing(false)
    if (result && result.kind !== 'ok') showFailure(result)
    else if (!reward.ranOutOfCodes) startConfetti()
  }
  if (isRevealing || reward.isClaiming) return <Loader size={24} />
  return <TextButton tx="eventRewards.tapToReveal" {...look} hitSlop={30} onPress={() => void reveal()} />
})

function Code({ code }: { code: string }) {
  const [isCopied, setIsCopied] = useState(false)
  const copy = async () => {
    if (await copyText(code)) setIsCopied(true)
    else generalErrorAlert()
  }
  return (
    <View style={styles.code}>
      <PressableOpacity
        hitSlop={30}
        accessibilityHint={translate('common.copy')}
        onPress={() => void copy()}
        style={styles.copy}
      >
        <Text text={code} {...look} style={styles.text} />
        <Icon icon="copy" size={21} />
      </PressableOpacity>
      <Text
        tx={isCopied ? 'eventRewards.copied' : undefined}
        aria-live="polite"
        fontPreset="TINY_BOOK"
        color="onlineGreen"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { width: '100%', alignItems: 'center', gap: moderateScale(14) },
  mascot: { width: moderateScale(54), height: moderateScale(36) },
  code: { alignItems: 'center', gap: 4 },
  copy: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  text: { flexShrink: 1 },
})
