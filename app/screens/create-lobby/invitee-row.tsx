import { UserItem } from 'app/components/user-item'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import type { LobbyType } from './lobby-type'
import type { Invitee } from './send-invites'

interface InviteeRowProps {
  person: Invitee & { verified?: number | null; games?: string[] }
  selectedGames: LobbyType[]
  isChosen: boolean
  onPress: () => void
}

export const InviteeRow = observer(({ person, selectedGames, isChosen, onPress }: InviteeRowProps) => {
  const { lobbyStore, userStatusStore } = useStores()
  const games = selectedGames.filter(({ id }) => person.games?.includes(id))
  return (
    <UserItem
      item={person}
      verified={Boolean(person.verified)}
      showStatus
      isOnline={userStatusStore.getUserStatus(person.id)?.isOnline}
      secondaryText={games.map(({ name }) => name).join(', ')}
      buttonTx={isChosen ? 'common.selected' : 'common.select'}
      isActive={isChosen}
      isDisabled={lobbyStore.lobbyMembersRequestsList.some(({ user_id }) => user_id === person.id)}
      onPressButton={onPress}
    />
  )
})
