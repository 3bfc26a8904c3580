import type { Action } from 'app/components/action-menu'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { RootStore } from 'app/models/root-store/root-store'
import { themePalette } from 'app/theme'
import type { MemberDetailsProps } from './lobby-member-details'

/** The actions for another member, in the menu's order. */
export const getMemberActions = (stores: RootStore, props: MemberDetailsProps): Action[] => {
  const { member, close, showEndorse } = props
  const { user_id, username } = member
  return [
    {
      id: 'profile',
      title: translate('lobbyDetails.viewProfile'),
      icon: 'profile',
      action() {
        close()
        goToProfileScreen(null, { userId: user_id, username, profilePicUrl: member.profilePicUrl })
      },
    },
    {
      id: 'endorse',
      title: translate('lobbyDetails.endorse'),
      icon: 'thumbUp',
      overrideColor: themePalette.green3,
      action: () => showEndorse(member),
    },
    {
      id: 'report',
      title: translate('common.report'),
      icon: 'thumbDown',
      overrideColor: themePalette.tomato,
      action: () => stores.reportStore.openReportMenu({ user: { user_id, username } }),
    },
    ...getLeaderActions(stores, props),
    ...getFriendActions(stores, user_id),
  ]
}

function getLeaderActions({ lobbyStore, voiceStore }: RootStore, { member, goBack }: MemberDetailsProps): Action[] {
  if (!lobbyStore.isLobbyLeader) return []
  const { user_id, username } = member
  const kick = async () => {
    goBack()
    showFailure(await lobbyStore.kickUserFromLobby(user_id))
  }
  const askToKick = () =>
    showGeneralAlert({
      titleTx: 'lobbyDetails.confirmKick',
      titleTxOptions: { username },
      buttons: [
        { tx: 'common.kick', onPress: () => void kick() },
        { tx: 'common.cancel', style: 'cancel' },
      ],
    })
  const leaves: Action = {
    id: 'kick',
    title: translate('lobbyDetails.kickFromLobby'),
    icon: 'removeFriend',
    overrideColor: themePalette.tomato,
    action: askToKick,
  }

  const voice = voiceStore.audioStateForUser(user_id)
  if (!voice) return [leaves]
  const { leaderMuted, leaderDeafened } = voice
  return [
    {
      id: 'mute',
      title: translate(leaderMuted ? 'lobbyDetails.unmute' : 'lobbyDetails.mute'),
      icon: leaderMuted ? 'micBlackSlash' : 'micBlack',
      action: () => voiceStore.muteOtherUser(user_id, !leaderMuted),
    },
    {
      id: 'deafen',
      title: translate(leaderDeafened ? 'lobbyDetails.undeafen' : 'lobbyDetails.deafen'),
      icon: leaderDeafened ? 'headsetBlackSlash' : 'headsetBlack',
      action: () => voiceStore.deafenOtherUser(user_id, !leaderDeafened),
    },
    leaves,
  ]
}

function getFriendActions({ friendsStore, userStore }: RootStore, userId: string): Action[] {
  if (userId === userStore.id || !friendsStore.knowsFriends || friendsStore.areFriends(userId)) return []
  if (friendsStore.alreadySentFriendRequest(userId))
    return [
      {
        id: 'friend',
        title: translate('lobbyDetails.friendRequestPending'),
        icon: 'friendPending',
        overrideColor: themePalette.yellow2,
      },
    ]
  const add = async () => showFailure(await friendsStore.sendFriendRequests([userId], { source: 'lobby' }))
  return [
    {
      id: 'friend',
      title: translate(
        friendsStore.hasPendingFriendRequest(userId) ? 'lobbyDetails.acceptFriendRequest' : 'userProfile.addFriend',
      ),
      icon: 'friendPlus',
      action: () => void add(),
    },
  ]
}
