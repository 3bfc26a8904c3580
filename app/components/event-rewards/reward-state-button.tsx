import { Button } from 'app/design-system/components/atoms/button'
import type { IconKey } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import {
  basicColonSeparatedCountdownTextFunction,
  CountdownText,
} from 'app/design-system/components/molecules/countdown-text'
import { translate } from 'app/i18n/translate'
import type { EventReward } from 'app/models/event-store/event-reward'
import { IS_IOS } from 'app/platform/constants'
import { type ColorKey, DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface StateButtonProps {
  reward: EventReward
  onPress: () => void
}

const labels = {
  claimable: 'eventRewards.claim',
  claimed: 'eventRewards.claimed',
  expired: 'eventRewards.expired',
} as const

/** The reward's state as a button with a caption, such as "Claim". */
export const PopupRewardButton = observer(({ reward: { rewardState }, onPress }: StateButtonProps) =>
  rewardState === 'unclaimable' ? null : (
    <Button
      tx={labels[rewardState]}
      preset="round_small"
      onPress={onPress}
      style={[styles.pill, rewardState !== 'claimable' && styles.dimmed]}
    />
  ),
)

const looks = {
  claimable: { icon: 'reward', color: 'white', fill: palette.onlineGreen },
  claimed: { icon: 'checkLine', color: 'onlineGreen', fill: undefined },
  expired: { icon: 'reward', color: 'white', fill: palette.lightGrey },
} as const satisfies Record<string, { icon: IconKey; color: ColorKey; fill?: string }>

/** A round button, with the time left to claim the reward. */
export const RewardStateButton = observer(({ reward, onPress }: StateButtonProps) => {
  const { rewardState, manual_claimable_until } = reward
  if (rewardState === 'unclaimable') return null
  const { icon, color, fill } = looks[rewardState]
  const hasShadow = IS_IOS || rewardState !== 'claimed'
  return (
    <View style={styles.state}>
      <IconButton
        preset="round"
        {...{ icon, color, onPress }}
        size={20}
        activeOpacity={0.3}
        accessibilityLabel={translate(labels[rewardState])}
        containerStyle={[fill ? { backgroundColor: fill } : styles.ring, hasShadow && DROP_SHADOW_STYLE]}
      />
      {rewardState === 'expired' ? <Text tx="eventRewards.expired" fontPreset="TINY_BOOK" color="grey" /> : null}
      {rewardState === 'claimable' && manual_claimable_until ? (
        <View style={styles.time}>
          <Text text="00:00:00" fontPreset="TINY_BOOK" aria-hidden style={styles.widest} />
          <CountdownText
            timestamp={manual_claimable_until}
            countdownOptions={{ maxUnit: 'HOURS', onlyLargestUnit: false }}
            countdownToTextFunction={basicColonSeparatedCountdownTextFunction}
            fontPreset="TINY_BOOK"
          />
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  pill: { minWidth: moderateScale(100), height: moderateScale(34) },
  dimmed: { opacity: 0.5 },
  state: { alignItems: 'center', gap: 4 },
  ring: { borderWidth: 2, borderColor: palette.onlineGreen, backgroundColor: palette.white },
  time: { alignItems: 'center' },
  /** Gives the time a constant width. */
  widest: { height: 0, opacity: 0 },
})
