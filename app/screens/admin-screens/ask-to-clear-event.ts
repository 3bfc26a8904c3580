import { showGeneralAlert } from 'app/dialogs/alerts'
import type { AdminStore } from 'app/models/admin-store/admin-store'

/** Asks whether to clear the selected event or keep it for the next user. */
export const askToClearEvent = (adminStore: AdminStore, goOn: () => void) =>
  showGeneralAlert({
    titleTx: 'loginAsUserScreen.clearTestEventAlertTitle',
    buttons: [
      { tx: 'common.no', onPress: goOn },
      {
        tx: 'common.yes',
        style: 'destructive',
        onPress: () => {
          adminStore.setSelectedTestEventId('')
          goOn()
        },
      },
    ],
  })
