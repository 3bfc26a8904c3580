import { Button } from 'app/components/legacy/button'
import { Icon } from 'app/components/legacy/icon'
import { Text } from 'app/components/legacy/text'
import { goToEventDetailsScreen } from 'app/go-to'
import type { CommunityScreen } from 'app/models/community-store/community-screen'
import { openLink, openTwitch } from 'app/platform/links/open-link'
import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'

interface ActionButtonsProps {
  actionButtons: CommunityScreen['actionButtons']
  openLiveNowMenu: () => void
}

/** The community's links, for its members. */
export const ActionButtons = observer(function ActionButtons({ actionButtons, openLiveNowMenu }: ActionButtonsProps) {
  const store_url = actionButtons.store?.store_url
  const website_url = actionButtons.website?.website_url
  const channels = actionButtons.liveNow?.twitchChannels ?? []
  const eventId = actionButtons.specialEvent?.event_id
  const [first] = channels
  const watch = () => (first && channels.length === 1 ? void openTwitch(first.channel_name) : openLiveNowMenu())

  const buttons = [
    store_url && (
      <Button key="store" preset="transparent" style={styles.link} onPress={() => void openLink({ url: store_url })}>
        <Icon icon="store" size={18} />
        <Text tx="actionButtons.store" size={14} weight="bold" letterSpacing={0.29} color={themePalette.black} />
      </Button>
    ),
    website_url && (
      <Button
        key="website"
        preset="transparent"
        tx="actionButtons.website"
        style={styles.link}
        onPress={() => void openLink({ url: website_url })}
      />
    ),
    first && <Button key="live" tx="actionButtons.twitchButton" style={styles.live} onPress={watch} />,
    eventId && (
      <Button
        key="event"
        tx="actionButtons.eventButton"
        style={styles.event}
        onPress={() => goToEventDetailsScreen(null, { eventId })}
      />
    ),
  ].filter(Boolean)

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={[styles.buttons, buttons.length <= 2 && styles.centred]}
    >
      {buttons}
    </ScrollView>
  )
})

const box = { height: moderateScale(30), borderRadius: moderateScale(7) }

const styles = StyleSheet.create({
  row: { width: '100%', flexGrow: 0 },
  buttons: { flexGrow: 1, alignItems: 'center', gap: spacing[2], paddingHorizontal: spacing[4] },
  centred: { justifyContent: 'center' },
  link: { ...box, minWidth: moderateScale(110), flexDirection: 'row', gap: spacing[1] },
  live: { ...box, minWidth: moderateScale(92), backgroundColor: '#9047ff' },
  event: { ...box, minWidth: moderateScale(199) },
})
