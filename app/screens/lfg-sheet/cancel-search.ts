import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import type { TxKey } from 'app/i18n/translate'
import type { RootStore } from 'app/models/root-store/root-store'

const questionFor = ({ lobbyStore }: RootStore): TxKey => {
  if (!lobbyStore.lobby) return 'lfgSheet.cancelAlone'
  return lobbyStore.isLobbyLeader ? 'waitForOthers.sureCancel' : 'lfgSheet.cancelAsMember'
}

/** Asks first. `onCancelled` runs once the search has ended. */
export const cancelSearch = (stores: RootStore, onCancelled?: () => void) =>
  showGeneralAlert({
    titleTx: 'waitForOthers.cancelLfg',
    messageTx: questionFor(stores),
    buttons: [
      { tx: 'common.close', style: 'cancel' },
      {
        tx: 'common.confirm',
        async onPress() {
          const result = await stores.lfgStore.cancelCurrentLFGEvent()
          if (result?.kind === 'stale') return
          if (result?.kind === 'ok' || !stores.lfgStore.currentLFGEvent) onCancelled?.()
          else showFailure(result)
        },
      },
    ],
  })
