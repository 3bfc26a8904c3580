import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { translate } from 'app/i18n/translate'
import { lazy } from 'app/lazy/lazy'
import { useStores } from 'app/models/root-store/root-store-context'

const CreateLobby = lazy(() => import('app/screens/create-lobby/create-lobby'), 'CreateLobby')

/** Opens the user's lobby, or the steps to create one; render `sheet` for those. */
export function useLobbyEntry() {
  const { lobbyStore, userStore } = useStores()
  const sheet = useSheetRef()
  const enterLobby = async () => {
    // After a failed request the user may be in a lobby unknown to the app, and creating one would remove them from it.
    if (!lobbyStore.isInLobby && !lobbyStore.isLobbyKnown) await lobbyStore.getCurrentLobby()
    if (lobbyStore.isInLobby) lobbyStore.openLobbyFromStore()
    else if (lobbyStore.isLobbyKnown) sheet.current?.present()
    else if (userStore.isLoggedIn) generalErrorAlert()
  }
  return {
    enterLobby,
    sheet: (
      <BottomSheet sheetRef={sheet} accessibilityLabel={translate('socialSideBar.createLobby')}>
        <CreateLobby close={(then) => sheet.current?.close(then)} />
      </BottomSheet>
    ),
  }
}
