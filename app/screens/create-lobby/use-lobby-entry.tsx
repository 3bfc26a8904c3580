import { BottomSheet, type BottomSheetModal } from 'app/design-system/components/molecules/bottom-sheet'
import { useStores } from 'app/models/root-store/root-store-context'
import { useRef } from 'react'
import { CreateLobby } from './create-lobby'

/** Leads to the lobby that the user is in, or through the steps to a new one: those need the sheet to be drawn. */
export function useLobbyEntry() {
  const { lobbyStore } = useStores()
  const sheet = useRef<BottomSheetModal>(null)
  return {
    enterLobby: () => (lobbyStore.isInLobby ? lobbyStore.openLobbyFromStore() : sheet.current?.present()),
    sheet: (
      <BottomSheet sheetRef={sheet} snapPoints={['80%']}>
        <CreateLobby close={() => sheet.current?.close()} />
      </BottomSheet>
    ),
  }
}
