import { useConfirmationModal } from 'app/components/confirmation-modal'
import { generalErrorAlert, showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { UserProfileScreen } from 'app/models/user-store/user-profile-screen'
import { isAlive } from 'mobx-state-tree'

const source = { source: 'user-profile' }

/** Mutes, blocks, befriends or follows a user. Each change is confirmed or its failure reported. One runs at a time. */
export function useRelationChanges(page: UserProfileScreen, close: () => void) {
  const { contentStore, directMessageStore, friendsStore, notificationsStore, userStore } = useStores()
  const showConfirmationModal = useConfirmationModal()
  const { run } = useTask()
  const { userId, userProfile, isFollowing } = page
  const nameOptions = { username: userProfile?.username ?? '' }

  const change = async (ask: () => Promise<{ kind: string }>, doneTx: TxKey, then?: () => void) => {
    if (!(await run(ask))) return
    showConfirmationModal({ icon: 'checkLine', tx: doneTx })
    then?.()
  }

  return {
    toggleMuted() {
      const { isMuted, muteNotifications, unmuteNotifications } = notificationsStore
      if (isMuted('user', userId)) void change(() => unmuteNotifications('user', userId), 'userProfile.userUnmuted')
      else void change(() => muteNotifications('user', userId), 'userProfile.userMuted')
    },

    toggleBlocked() {
      const finish = () => {
        close()
        // Blocking hides the other user's posts and the chat with them; unblocking brings them back.
        void contentStore.fetchHomeFeed()
        const chat = directMessageStore.getContextForUsers([userId, userStore.id ?? ''])
        if (chat) void directMessageStore.getDMContext(chat.id)
        void directMessageStore.loadInbox()
        if (!isAlive(page)) return
        void page.fetchProfileSecondary()
        void page.fetchUserActivities({ refresh: true })
        void page.refreshEvents()
      }
      const isBlocked = userProfile?.userSettings?.blocked
      showGeneralAlert({
        titleTx: isBlocked ? 'userProfile.unblockUser' : 'userProfile.blockUser',
        messageTx: isBlocked ? 'userProfile.unblockUserMessage' : 'userProfile.blockUserMessage',
        messageTxOptions: nameOptions,
        buttons: [
          { tx: 'common.cancel' },
          isBlocked
            ? {
                tx: 'common.unblock',
                onPress: () => void change(page.unblockUser, 'userProfile.userUnblocked', finish),
              }
            : {
                tx: 'common.block',
                style: 'destructive',
                onPress: () => void change(page.blockUser, 'userProfile.userBlocked', finish),
              },
        ],
      })
    },

    addFriend: () =>
      void change(() => friendsStore.sendFriendRequests([userId], source), 'userProfile.friendRequestSent'),
    cancelRequest() {
      const request = friendsStore.getFriendRequest(userId)
      if (!request) return generalErrorAlert()
      void change(() => friendsStore.removeFriendRequest(request.id), 'userProfile.friendRequestCanceled')
    },
    removeFriend: () =>
      showGeneralAlert({
        titleTx: 'userProfile.removeFriend',
        messageTx: 'userProfile.removeFriendAlertText',
        messageTxOptions: nameOptions,
        buttons: [
          { tx: 'common.cancel' },
          {
            tx: 'common.remove',
            style: 'destructive',
            onPress: () => void change(() => friendsStore.deleteFriend(userId), 'userProfile.friendRemoved', close),
          },
        ],
      }),

    toggleFollowing: () =>
      void (isFollowing
        ? change(() => friendsStore.unfollowUser(userId), 'common.unfollowed')
        : change(() => friendsStore.followUser(userId, source), 'common.followed')),
  }
}
