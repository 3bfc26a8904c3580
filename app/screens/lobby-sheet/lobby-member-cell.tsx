import { Icon, type IconName } from 'app/components/icon'
import { ObjectListItem } from 'app/components/object-list-item'
import { translate } from 'app/i18n/translate'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { styles } from './lobby-member-cell.styles'
import { getMemberVoice } from './member-voice'
import { personRow } from './person-row'

const nameOf = (mark: IconName) => (mark.startsWith('mic') ? 'lobbyDetails.muted' : 'lobbyDetails.deafened')

interface Props {
  member: LobbyPerson
  disabled?: boolean
  onPress?: () => void
}

export const LobbyMemberCell = observer(({ member, disabled, onPress }: Props) => {
  const stores = useStores()
  const { isInVoice, isTalking, marks } = getMemberVoice(stores, member.user_id)
  const isLeader = stores.lobbyStore.lobby?.lead_user_id === member.user_id
  const subTitle = isInVoice ? translate('lobbyDetails.inVoiceChat') : undefined
  return (
    <ObjectListItem
      item={personRow(member, subTitle)}
      subImage={isInVoice ? <VoiceBadge isTalking={isTalking} /> : null}
      rightElement={
        <View style={styles.marks}>
          {marks.map((mark) => (
            <Icon key={mark} icon={mark} size={24} role="img" accessibilityLabel={translate(nameOf(mark))} />
          ))}
          {isLeader ? <Icon icon="crown" size={18} /> : null}
        </View>
      }
      disabled={disabled}
      onPress={onPress}
    />
  )
})

const VoiceBadge = ({ isTalking }: { isTalking: boolean }) => (
  <Icon
    icon={isTalking ? 'talkingIcon' : 'mic'}
    size={18}
    color={isTalking ? palette.voiceIndicatorGreen : undefined}
    containerStyle={styles.voice}
  />
)

export const InvitedMemberCell = observer(({ member, disabled, onPress }: Props) => {
  const { lobbyStore } = useStores()
  const isLeader = lobbyStore.lobby?.lead_user_id === member.user_id
  return (
    <ObjectListItem
      item={personRow(member, translate('createLobby.inviteSent'))}
      rightElement={isLeader ? <Icon icon="crown" size={18} /> : <View />}
      containerStyle={styles.invited}
      disabled={disabled}
      onPress={onPress}
    />
  )
})
