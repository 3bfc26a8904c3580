import { Icon, type IconName } from 'app/components/legacy/icon'
import { translate } from 'app/i18n/translate'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { themePalette } from 'app/theme'
import { compareStructural, computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { getMemberVoice } from './member-voice'
import { Crown, PersonRow } from './person-row'

const nameOf = (mark: IconName) => (mark.startsWith('mic') ? 'lobbyDetails.muted' : 'lobbyDetails.deafened')

export const LobbyMemberCell = observer(({ member, onPress }: { member: LobbyPerson; onPress?: () => void }) => {
  const stores = useStores()
  // Volumes are reported several times a second: re-render only when the visible state changes.
  const voice = useMemo(
    () => computed(() => getMemberVoice(stores, member.user_id), { equals: compareStructural }),
    [stores, member.user_id],
  )
  const { isInVoice, isTalking, marks } = voice.get()
  return (
    <PersonRow
      person={member}
      subTx={isInVoice ? 'lobbyDetails.inVoiceChat' : undefined}
      subImage={isInVoice ? <VoiceBadge isTalking={isTalking} /> : null}
      onPress={onPress}
    >
      {marks.map((mark) => (
        <Icon key={mark} icon={mark} size={24} role="img" accessibilityLabel={translate(nameOf(mark))} />
      ))}
      {member.isLeader ? <Crown /> : null}
    </PersonRow>
  )
})

const VoiceBadge = ({ isTalking }: { isTalking: boolean }) => (
  <Icon
    icon={isTalking ? 'talkingIcon' : 'mic'}
    size={18}
    color={isTalking ? themePalette.voiceIndicatorGreen : undefined}
    containerStyle={styles.voice}
  />
)

const styles = StyleSheet.create({
  voice: {
    position: 'absolute',
    right: -5,
    bottom: -3,
    padding: 2,
    borderRadius: 11,
    backgroundColor: themePalette.white,
  },
})
