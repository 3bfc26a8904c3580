import { EventRewardPanel } from 'app/components/event-rewards'
import { Icon, Image, Text } from 'app/design-system'
import type { TxKey } from 'app/i18n/translate'
import type { EventReward } from 'app/models/event-store/event-reward'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { styles } from './event-reward-popup-section.styles'

/** The user's won and missed rewards of one event. A reward that is claimed here keeps its place. */
export const EventRewardPopupSection = observer(({ rewards }: { rewards: EventReward[] }) => {
  const { eventStore } = useStores()
  const [hadAtFirst] = useState(() => new Set(rewards.filter(({ hasClaimed }) => hasClaimed).map(({ id }) => id)))
  const acquired = rewards.filter(({ id }) => hadAtFirst.has(id))
  const others = rewards.filter(({ id }) => !hadAtFirst.has(id))
  const isMissed = others.every(({ rewardState }) => rewardState === 'expired')
  const [first] = rewards
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.pictureBox}>
          <Image source={eventStore.getEvent(first?.event_id)?.img_url} resizeMode="cover" style={styles.picture} />
        </View>
        <Text text={first?.eventName} fontPreset="BODY_BOLD" color="white" numberOfLines={2} style={styles.name} />
      </View>
      <Rows tx="eventRewards.acquired" rewards={acquired} getMark={getMark} />
      <Rows
        tx={isMissed ? 'eventDetails.rewards' : 'eventRewards.claimable'}
        rewards={others}
        getMark={() => (isMissed ? null : undefined)}
        showExpirationSubtitleText
      />
    </View>
  )
})

/** A code that was never read keeps its button. */
function getMark({ fulfillmentError, type, hasViewed }: EventReward) {
  if (fulfillmentError) return <Icon icon="exclamation" size={20} color="notifyOrange" />
  return type === 'code' && !hasViewed ? undefined : <Icon icon="checkLine" size={20} color="grey" />
}

interface RowsProps {
  tx: TxKey
  rewards: EventReward[]
  /** In place of the reward's button. */
  getMark: (reward: EventReward) => ReactNode
  showExpirationSubtitleText?: boolean
}

const Rows = observer(({ tx, rewards, getMark, showExpirationSubtitleText }: RowsProps) =>
  rewards.length ? (
    <View style={styles.rows}>
      <Text tx={tx} fontPreset="SMALL_MEDIUM" color="darkGrey" accessibilityRole="header" />
      {rewards.map((reward) => (
        <EventRewardPanel
          key={reward.id}
          reward={reward}
          entryPoint="new-reward-popup"
          imageSize={52}
          displayNameFontPreset="BODY_BOOK"
          showRewardTierText={false}
          showExpirationSubtitleText={showExpirationSubtitleText}
          rightComponent={getMark(reward)}
        />
      ))}
    </View>
  ) : null,
)
