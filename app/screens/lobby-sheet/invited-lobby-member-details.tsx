import { ActionMenu } from 'app/components/action-menu'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { showFailure } from 'app/dialogs/show-failure'
import { goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { themePalette, timing } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { PersonHead } from './person-head'
import { InvitedPersonRow } from './person-row'

interface Props {
  member: LobbyPerson
  close: CloseSheet
  goBack(): void
}

export const InvitedLobbyMemberDetails = observer(({ member, close, goBack }: Props) => {
  const { lobbyStore } = useStores()
  const findRequest = () => lobbyStore.lobbyRequests.find(({ user_id }) => user_id === member.user_id)
  const cancel = async () => {
    // A new invitation has no id until the server has responded.
    if (!findRequest()) await lobbyStore.fetchLobbyRequests()
    const request = findRequest()
    if (request) showFailure(await lobbyStore.cancelLobbyRequest(request.lobby_request_id))
    else await lobbyStore.getCurrentLobby() // already answered: reload to show who has joined
  }
  return (
    <>
      <PersonHead goBack={goBack}>
        <InvitedPersonRow person={member} />
      </PersonHead>
      <ActionMenu
        actions={[
          {
            id: 'profile',
            title: translate('lobbyDetails.viewProfile'),
            icon: 'profile',
            iconSize: 20,
            action() {
              const { user_id: userId, username, profilePicUrl } = member
              close(() => goToProfileScreen(null, { userId, username, profilePicUrl }))
            },
          },
          {
            id: 'cancel',
            title: translate('lobbyDetails.cancelInvite'),
            icon: 'cancel',
            iconSize: 20,
            overrideColor: themePalette.tomato,
            action() {
              goBack()
              setTimeout(() => void cancel(), timing.quick) // first slides back to the list, which still shows the user
            },
          },
        ]}
      />
    </>
  )
})
