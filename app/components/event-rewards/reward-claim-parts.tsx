import { Text } from 'app/design-system/components/atoms/text'
import {
  CountdownText,
  rewardExpiresAtCountdownTextFunction,
} from 'app/design-system/components/molecules/countdown-text'
import { type TxKey, txKey } from 'app/i18n/translate'
import type { EventReward } from 'app/models/event-store/event-reward'
import { palette } from 'app/theme/design-system'
import { LinearGradient } from 'expo-linear-gradient'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

/** "Redemption Code"; nothing for a type that this app doesn't know yet. */
export const rewardSubtitle = ({ type }: EventReward) =>
  ({ tx: txKey(`eventRewards.${type}Subtitle`) as TxKey, txOptions: { defaultText: '' } }) as const

interface RewardHeadingProps {
  title: string
  reward: EventReward
}

export const RewardHeading = observer(({ title, reward }: RewardHeadingProps) => (
  <>
    <Text text={title} fontPreset="HEADING_BOLD" textAlign="center" accessibilityRole="header" style={styles.title} />
    <Text {...rewardSubtitle(reward)} fontPreset="SMALL_BOOK" color="darkGrey" textAlign="center" />
    <LinearGradient colors={palette.primaryGradient} start={[0, 0]} end={[1, 0]} style={styles.divider} />
  </>
))

/** How long the reward can still be claimed. */
export const RewardExpiry = observer(({ reward }: { reward: EventReward }) =>
  reward.rewardState === 'claimable' ? (
    <CountdownText
      timestamp={reward.manual_claimable_until}
      countdownToTextFunction={rewardExpiresAtCountdownTextFunction}
      fontPreset="TINY_BOOK"
      color="darkGrey"
    />
  ) : null,
)

const styles = StyleSheet.create({
  title: { marginTop: 12 }, // below the close button
  divider: { width: '85%', height: 1 },
})
