import { showGeneralAlert } from 'app/dialogs/alerts'
import { getServerMessage } from 'app/dialogs/error-message'
import { showFailure } from 'app/dialogs/show-failure'
import { requestFailures, userJoinRequestedAlert } from 'app/dialogs/situation-alerts'
import { translate } from 'app/i18n/translate'
import type { NotificationPress } from './notification-kinds'

/** Asks the user to accept or decline a request to join their lobby, or an invitation to another one. */
export async function answerLobbyRequest({
  notificationData,
  rootStore: { lobbyStore, userStore },
}: NotificationPress) {
  const { username = '', lobby_request_id: id = '', is_join_request } = notificationData
  const wasInLobby = lobbyStore.isInLobby
  await lobbyStore.getCurrentLobby()
  if (!userStore.isLoggedIn) return // signed out meanwhile

  const accept = async () => {
    const result = await lobbyStore.acceptLobbyRequest(id)
    if (result.kind === 'ok') return result
    if (result.kind === 'stale') return
    showGeneralAlert({
      titleTx: 'friendActivity.lobbyAcceptError',
      messageText: result.kind === 'not-found' ? translate(requestFailures['not-found']) : getServerMessage(result),
    })
  }
  const { declineLobbyRequest } = lobbyStore
  if (is_join_request === 'true') {
    lobbyStore.openLobbyFromStore()
    return userJoinRequestedAlert(username, id, { acceptLobbyRequest: accept, declineLobbyRequest })
  }

  const enter = async () => {
    if (await accept()) await lobbyStore.openNewLobby()
  }
  showGeneralAlert({
    titleTx: 'friendActivity.userLobbyInviteTitle',
    titleTxOptions: { username: username || translate('actionButtons.tolvaUser') },
    messageTx: wasInLobby ? 'friendActivity.userLobbyInviteDescription' : undefined,
    buttons: [
      { tx: 'common.accept', onPress: () => void enter() },
      { tx: 'common.decline', style: 'destructive', onPress: () => void declineLobbyRequest(id).then(showFailure) },
      { tx: 'common.cancel', style: 'cancel' },
    ],
  })
}
