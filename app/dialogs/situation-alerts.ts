import { IS_WEB } from 'app/platform/constants'
import { openSettings } from 'app/platform/links/links'
import { showGeneralAlert } from './alerts'
import { showFailure } from './show-failure'

type Answer = (id: string) => Promise<{ kind: string } | undefined>

/** For a request or invitation that was withdrawn, or whose target no longer exists. */
export const requestFailures = { 'not-found': 'alertScreen.requestGone' } as const

/** Called once the server has the user's answer. */
type Done = (isAccepted: boolean) => void

const choice = (id: string, accept: Answer, decline: Answer, done?: Done) => {
  const send = async (answer: Answer, isAccepted: boolean) => {
    const result = await answer(id)
    if (result?.kind === 'ok') done?.(isAccepted)
    else showFailure(result, requestFailures)
  }
  return [
    { tx: 'common.accept' as const, onPress: () => void send(accept, true) },
    { tx: 'common.decline' as const, onPress: () => void send(decline, false) },
  ]
}

export const waitingForApprovalAlert = (communityName = '') =>
  showGeneralAlert({
    titleTx: 'userProfile.waitingForApproval',
    messageTx: 'userProfile.postReceived',
    messageTxOptions: { communityName },
  })

export const userJoinRequestedAlert = (
  username: string,
  requestId: string,
  lobbyStore: { acceptLobbyRequest: Answer; declineLobbyRequest: Answer },
  done?: Done,
) =>
  showGeneralAlert({
    titleTx: 'friendActivity.userRequestedToLobbyTitle',
    titleTxOptions: { user: username },
    messageTx: 'friendActivity.userRequestedToLobbyDescription',
    buttons: choice(requestId, lobbyStore.acceptLobbyRequest, lobbyStore.declineLobbyRequest, done),
  })

export const groupInviteAlert = (
  username: string,
  groupName: string,
  inviteId: string,
  groupStore: { acceptGroupInvite: Answer; declineGroupInvite: Answer },
  done?: Done,
) =>
  showGeneralAlert({
    titleTx: 'friendActivity.userGroupInviteTitle',
    titleTxOptions: { username, groupName },
    messageTx: 'friendActivity.userGroupInviteDescription',
    buttons: [
      ...choice(inviteId, groupStore.acceptGroupInvite, groupStore.declineGroupInvite, done),
      { tx: 'common.cancel', style: 'cancel' },
    ],
  })

export const failedToRejoinVoiceAlert = () =>
  showGeneralAlert({
    titleTx: 'globalVoice.failedJoinVoiceAlertTitle',
    messageTx: 'globalVoice.failedJoinVoiceAlertMessage',
  })

export const microphoneMissingAlert = () =>
  showGeneralAlert({
    titleTx: 'globalVoice.microphoneMissingTitle',
    messageTx: 'globalVoice.microphoneMissingMessage',
  })

export const microphoneBlockedAlert = () =>
  showGeneralAlert({
    titleTx: 'globalVoice.microphoneBlockedTitle',
    messageTx: 'globalVoice.microphoneBlockedMessage',
    buttons: IS_WEB
      ? undefined // a page can't open the browser's settings
      : [
          { tx: 'common.cancel', style: 'cancel' },
          { tx: 'settings.settings', onPress: () => void openSettings() },
        ],
  })

/** Shown when the user tries to undo a mute by the lobby's leader. */
export function heldByLeaderAlert(pressed: 'muted' | 'deafened', isBoth: boolean) {
  if (isBoth)
    return showGeneralAlert({
      titleTx: 'lobbyDetails.mutedAndDeafened',
      messageTx: 'lobbyDetails.leaderHasMutedAndDeafened',
    })
  showGeneralAlert({
    titleTx: `lobbyDetails.${pressed}`,
    messageTx: pressed === 'muted' ? 'lobbyDetails.leaderHasMuted' : 'lobbyDetails.leaderHasDeafened',
  })
}
