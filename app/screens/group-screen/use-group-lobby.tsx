import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { generalErrorAlert, showGeneralAlert } from 'app/dialogs/alerts'
import { translate } from 'app/i18n/translate'
import { lazy } from 'app/lazy/lazy'
import type { Group } from 'app/models/group-store/group'
import { useStores } from 'app/models/root-store/root-store-context'
import { useStableCallback } from 'app/utils/use-stable-callback'

const CreateLobby = lazy(() => import('app/screens/create-lobby/create-lobby'), 'CreateLobby')

/** Starts a lobby with the group's members; render `sheet` for that. */
export function useGroupLobby(group?: Group) {
  const { lobbyStore } = useStores()
  const sheet = useSheetRef()
  const open = () => sheet.current?.present()

  const createLobbyFromGroup = useStableCallback(async () => {
    // After a failed request, the user's lobby is unknown, and creating one would take them out of it.
    if (!lobbyStore.isInLobby && !lobbyStore.isLobbyKnown) await lobbyStore.getCurrentLobby()
    if (!lobbyStore.isInLobby) return lobbyStore.isLobbyKnown ? open() : generalErrorAlert()
    showGeneralAlert({
      titleTx: 'groupScreen.inLobbyTitle',
      messageTx: 'groupScreen.inLobbyMessage',
      buttons: [
        { tx: 'common.no', style: 'destructive', onPress: () => sheet.current?.dismiss() },
        { tx: 'common.create', onPress: () => void lobbyStore.leaveLobby().then(open) },
      ],
    })
  })
  return {
    createLobbyFromGroup: () => void createLobbyFromGroup(),
    sheet: (
      <BottomSheet
        sheetRef={sheet}
        snapPoints={['80%']}
        accessibilityLabel={translate('createLobby.inviteGroupMembers')}
      >
        <CreateLobby
          skipGameStep
          inviteFriendsScreenTitle="createLobby.inviteGroupMembers"
          people={group?.members.map(({ user_id: id, username, profilePicUrl }) => ({ id, username, profilePicUrl }))}
          close={(then) => sheet.current?.dismiss(then)}
        />
      </BottomSheet>
    ),
  }
}
