import { IconButton } from 'app/components/legacy/icon-button'
import { heldByLeaderAlert } from 'app/dialogs/situation-alerts'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_WEB } from 'app/platform/constants'
import { themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import type { View } from 'react-native'
import { changeCall } from './change-call'
import { styles } from './footer.styles'

/** The user's own voice controls. What the leader has muted stays muted. */
export const VoiceBar = observer(({ muteRef }: { muteRef: Ref<View> }) => {
  const { voiceStore } = useStores()
  const { deafened, isSpeakerPhoneEnabled, leaderDeafened, leaderMuted, muted } = voiceStore

  const press = (isHeld: boolean, held: 'muted' | 'deafened', change: () => void) => () =>
    isHeld ? heldByLeaderAlert(held, leaderMuted && leaderDeafened) : change()

  return (
    <>
      {IS_WEB ? null : (
        <IconButton
          icon="speakerBlack"
          iconSize={20}
          iconColor={isSpeakerPhoneEnabled ? themePalette.black : themePalette.grey14}
          accessibilityLabel={translate('lobbyDetails.speaker')}
          containerStyle={styles.control}
          onPress={() => voiceStore.enableSpeakerphone(!isSpeakerPhoneEnabled)}
        />
      )}
      <IconButton
        icon={leaderDeafened ? 'headsetRedSlash' : deafened ? 'headsetBlackSlash' : 'headsetGrey'}
        iconSize={20}
        accessibilityLabel={translate(deafened || leaderDeafened ? 'lobbyDetails.undeafen' : 'lobbyDetails.deafen')}
        containerStyle={styles.control}
        onPress={press(leaderDeafened, 'deafened', () => voiceStore.deafenVoice(!deafened))}
      />
      <IconButton
        ref={muteRef}
        icon={leaderMuted ? 'micRedSlash' : muted ? 'micBlackSlash' : 'micGrey'}
        iconSize={20}
        accessibilityLabel={translate(muted || leaderMuted ? 'lobbyDetails.unmute' : 'lobbyDetails.mute')}
        containerStyle={styles.control}
        onPress={press(leaderMuted, 'muted', () => voiceStore.muteVoice(!muted))}
      />
      <IconButton
        icon="leaveCall"
        iconSize={20}
        accessibilityLabel={translate('lobbyDetails.leaveVoiceBtn')}
        containerStyle={styles.control}
        onPress={() => changeCall(voiceStore.leaveVoice)}
      />
    </>
  )
})
