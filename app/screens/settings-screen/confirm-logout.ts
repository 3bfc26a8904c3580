import { showGeneralAlert } from 'app/dialogs/alerts'
import { translate } from 'app/i18n/translate'
import type { RootStore } from 'app/models/root-store/root-store'
import { isAnythingWritten } from 'app/models/root-store/written-records'

export function confirmLogout({ contentStore, directMessageStore, mediaStore, userStore }: RootStore) {
  const { drafts, outgoing } = directMessageStore
  const onTheirWay = outgoing.filter(({ state }) => state !== 'sent')
  const hasUnsent =
    drafts.size + onTheirWay.length > 0 ||
    mediaStore.hasUnsentPosts ||
    contentStore.hasUnsentComments ||
    isAnythingWritten()
  const question = translate('settings.sureToLogOut')
  showGeneralAlert({
    titleTx: 'settings.logOutOf',
    titleTxOptions: { username: userStore.username },
    messageText: hasUnsent ? `${question}\n\n${translate('settings.unsentIsLost')}` : question,
    buttons: [
      { tx: 'common.cancel', style: 'cancel' },
      { tx: 'settings.confirmLogOut', onPress: () => void userStore.logout({ source: 'user-settings-screen' }) },
    ],
  })
}
