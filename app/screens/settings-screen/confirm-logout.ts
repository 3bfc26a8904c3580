import type { UserStore } from 'app/models/user-store/user-store'
import { showGeneralAlert } from 'app/utils/alerts'

export const confirmLogout = (userStore: UserStore) =>
  showGeneralAlert({
    titleTx: 'settings.logOutOf',
    titleTxOptions: { username: userStore.username },
    messageTx: 'settings.sureToLogOut',
    buttons: [
      { tx: 'common.cancel', style: 'cancel' },
      { tx: 'settings.confirmLogOut', onPress: () => void userStore.logout({ source: 'user-settings-screen' }) },
    ],
  })
