import { IconButton, Image, Text } from 'app/design-system'
import { sadVerificationMascot } from 'app/design-system/assets'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { translate } from 'app/i18n/translate'
import type { PopupId } from 'app/models/popup-store/popup-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { TopLayer } from 'app/platform/overlays/top-layer'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { PopupProps } from '../../popup-window'
import { EventRewardPopupSection } from './event-reward-popup-section'
import { groupByEvent } from './reward-event-groups'
import { Trophy } from './trophy'

const POPUP: PopupId = 'EVENT_REWARD_POPUP'
/** Milliseconds until the popup has faded out. */
const CLOSING = 1000

/** The event rewards that the user has won or missed since the last popup. */
export const EventNewRewardsModal = observer(({ isVisible = false, close }: PopupProps) => {
  const { eventStore, popupStore } = useStores()
  const insets = useSafeAreaInsets()
  const { newPopupRewards: rewards } = eventStore
  const isMissed = rewards.every(({ rewardState }) => rewardState === 'expired')

  useEffect(() => trackHeapEvent('event-new-reward-popup-viewed'), [])
  // Loads the events for their pictures and, when the popup closes, so that the pages below show claimed rewards.
  useEffect(() => {
    for (const reward of rewards) if (!reward.hasShownPopup) void reward.markShownPopup()
    for (const id of new Set(rewards.map(({ event_id }) => event_id))) void eventStore.fetchEvent(id)
  }, [isVisible, eventStore, rewards])

  const closeModal = () => {
    close()
    setTimeout(() => {
      const isComing = popupStore.currentPopup === POPUP || popupStore.popupQueue.includes(POPUP)
      if (!isComing) eventStore.clearNewPopupRewards() // else there are newer ones
    }, CLOSING)
  }
  const leave = () => {
    if (!rewards.some(({ rewardState }) => rewardState === 'claimable')) return closeModal()
    showGeneralAlert({
      titleTx: 'eventRewards.leaveThisPage',
      messageTx: 'eventRewards.areYouSure',
      buttons: [
        { tx: 'common.cancel', style: 'cancel' },
        { tx: 'common.yes', style: 'destructive', onPress: closeModal },
      ],
    })
  }
  return (
    <TopLayer isVisible={isVisible}>
      <View style={styles.window}>
        <View style={styles.band} />
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + moderateScale(20) }]}
        >
          <View style={[styles.header, { paddingTop: insets.top + moderateScale(14) }]}>
            <IconButton
              icon="loneX"
              size={20}
              color="white"
              hitSlop={15}
              accessibilityLabel={translate('common.close')}
              onPress={leave}
              containerStyle={styles.close}
            />
            {isMissed ? <Image source={sadVerificationMascot} withAspectRatio style={styles.mascot} /> : <Trophy />}
            <Text
              tx={isMissed ? 'eventRewards.betterLuckNextTime' : 'eventRewards.newRewardsAvailable'}
              fontPreset="HEADING_BOLD"
              color="white"
              textAlign="center"
              accessibilityRole="header"
            />
            <Text
              tx={isMissed ? 'eventRewards.youMissedOut' : 'eventRewards.viewAndClaimRewards'}
              fontPreset="CALLOUT_MEDIUM"
              color="white"
              textAlign="center"
            />
          </View>
          {groupByEvent(rewards).map(([eventId, won]) => (
            <EventRewardPopupSection key={eventId} rewards={won} />
          ))}
        </ScrollView>
      </View>
    </TopLayer>
  )
})

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: palette.passiveGrey },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: moderateScale(150),
    backgroundColor: palette.tolvaBlue,
  },
  list: { gap: moderateScale(16) },
  header: {
    alignItems: 'center',
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(24),
    backgroundColor: palette.tolvaBlue,
  },
  close: { alignSelf: 'flex-start' },
  mascot: { width: moderateScale(90) },
})
