import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { heldByLeaderAlert } from 'app/dialogs/situation-alerts'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { styles } from './lobby-detail-widget.styles'

/** Joins the lobby's voice channel; once in it, toggles the microphone. */
export const VoiceButton = observer(({ testID }: { testID: string }) => {
  const { lobbyStore, voiceStore } = useStores()
  const { isInVoice } = lobbyStore
  const { muted, leaderMuted, leaderDeafened, isVoiceLoading } = voiceStore
  const press = () => {
    if (isInVoice && leaderMuted) heldByLeaderAlert('muted', leaderDeafened)
    else if (isInVoice) voiceStore.muteVoice(!muted)
    else void lobbyStore.joinLobbyVoice()
  }
  const [icon, backgroundColor, label] = isInVoice
    ? muted || leaderMuted
      ? (['micMuted', palette.alertRed, 'lobbyDetails.unmute'] as const)
      : (['mic', palette.darkGrey, 'lobbyDetails.mute'] as const)
    : (['phoneArrow', palette.onlineGreen, 'lobbyDetails.joinVoiceChat'] as const)

  return (
    <IconButton
      icon={icon}
      size={15}
      color="white"
      hitSlop={25}
      loading={isVoiceLoading}
      onPress={press}
      accessibilityLabel={translate(label)}
      testID={testID}
      containerStyle={[styles.circle, { backgroundColor }]}
    />
  )
})
