import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import {
  CountdownText,
  rewardExpiresAtCountdownTextFunctionAbbreviated,
} from 'app/design-system/components/molecules/countdown-text'
import type { EventReward, RewardSource } from 'app/models/event-store/event-reward'
import type { ColorKey } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { FontPreset } from 'app/theme/typography'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { EventRewardClaimModal } from './event-reward-claim-modal'
import { rewardSubtitle } from './reward-claim-parts'
import { RewardPicture } from './reward-picture'
import { PopupRewardButton, RewardStateButton } from './reward-state-button'

interface EventRewardPanelProps {
  reward: EventReward
  entryPoint: RewardSource
  imageSize?: number
  /** Replaces the button that shows the reward's state; null hides it. */
  rightComponent?: ReactNode
  rewardNameColor?: ColorKey
  rewardTypeColor?: ColorKey
  rewardPlacementColor?: ColorKey
  displayNameFontPreset?: FontPreset
  showRewardTierText?: boolean
  showExpirationSubtitleText?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

export function useEventRewardPanelHelpers() {
  const [showRewardClaimModal, setShowRewardClaimModal] = useState(false)
  return { showRewardClaimModal, setShowRewardClaimModal }
}

/** A reward in a row. A press opens it. */
export const EventRewardPanel = observer(function EventRewardPanel({
  reward,
  entryPoint,
  imageSize = 60,
  rightComponent,
  rewardNameColor = 'black',
  rewardTypeColor = 'lightGrey',
  rewardPlacementColor = 'lightGrey',
  displayNameFontPreset = 'SUBBODY_BOOK',
  showRewardTierText = true,
  showExpirationSubtitleText = false,
  containerStyle,
}: EventRewardPanelProps) {
  const { showRewardClaimModal, setShowRewardClaimModal } = useEventRewardPanelHelpers()
  const open = () => setShowRewardClaimModal(true)
  const StateButton = entryPoint === 'new-reward-popup' ? PopupRewardButton : RewardStateButton
  return (
    <View style={[styles.row, containerStyle]}>
      <PressableOpacity onPress={open} style={styles.main}>
        <RewardPicture reward={reward} size={imageSize} markSize={16} />
        <View style={styles.texts}>
          {showRewardTierText && reward.rewardTierText ? (
            <Text text={reward.rewardTierText} fontPreset="TINY_BOOK" color={rewardPlacementColor} />
          ) : null}
          <Text
            text={reward.display_name}
            fontPreset={displayNameFontPreset}
            color={rewardNameColor}
            numberOfLines={2}
          />
          <Text {...rewardSubtitle(reward)} fontPreset="SMALL_BOOK" color={rewardTypeColor} numberOfLines={2} />
          {showExpirationSubtitleText ? <Expiration reward={reward} /> : null}
        </View>
        {rightComponent}
      </PressableOpacity>
      {rightComponent === undefined ? <StateButton reward={reward} onPress={open} /> : null}
      <EventRewardClaimModal
        {...{ reward, entryPoint }}
        isVisible={showRewardClaimModal}
        closeOnPress={() => setShowRewardClaimModal(false)}
      />
    </View>
  )
})

const Expiration = observer(({ reward }: { reward: EventReward }) =>
  reward.manual_claimable_until && reward.rewardState === 'expired' ? (
    <Text tx="eventRewards.timerExpired" fontPreset="SMALL_BOOK" color="lightGrey" />
  ) : (
    <CountdownText
      timestamp={reward.manual_claimable_until}
      countdownToTextFunction={rewardExpiresAtCountdownTextFunctionAbbreviated}
      fontPreset="SMALL_BOOK"
      color="lightGrey"
    />
  ),
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: moderateScale(10),
  },
  /** Keeps enough width for long words: a wide button wraps to the next line instead. */
  main: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: moderateScale(165),
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
  },
  texts: { flex: 1, gap: 1 },
})
