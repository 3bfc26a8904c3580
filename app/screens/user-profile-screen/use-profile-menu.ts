import type { ActionMenuItemType } from 'app/design-system/components/molecules/action-menu'
import { waitForNavAnim } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { UserProfileScreen } from 'app/models/user-store/user-profile-screen'
import { isAlive } from 'mobx-state-tree'
import { useRelationChanges } from './use-relation-changes'

/** The actions for another user's profile, or for one's own. Call it in an observer. */
export function useProfileMenu(page: UserProfileScreen, close: () => void): (ActionMenuItemType | false)[] {
  const { friendsStore, mediaStore, notificationsStore, reportStore } = useStores()
  const changes = useRelationChanges(page, close)
  const { userId: user_id, userProfile, isFollowing, areFriends } = page
  const isMuted = notificationsStore.isMuted('user', user_id)
  const isBlocked = userProfile?.userSettings?.blocked

  const share: ActionMenuItemType = {
    titleTx: 'userProfile.shareProfile',
    leftIcon: 'share',
    onPress() {
      close()
      void mediaStore.share({ share_type: 'user-profile', data: { user_id } })
    },
  }
  const report = () => {
    const user = { user_id, username: userProfile?.username ?? '' }
    close()
    waitForNavAnim(() => isAlive(page) && reportStore.openReportMenu({ user }))
  }
  const friendship: ActionMenuItemType | false = friendsStore.alreadySentFriendRequest(user_id)
    ? {
        titleTx: 'userProfile.cancelFriendRequest',
        leftIcon: 'removeFriend',
        leftIconColor: 'alertRed',
        onPress: changes.cancelRequest,
      }
    : areFriends
      ? {
          titleTx: 'userProfile.removeFriend',
          leftIcon: 'removeFriend',
          leftIconColor: 'alertRed',
          onPress: changes.removeFriend,
        }
      : friendsStore.knowsFriends && {
          titleTx: 'userProfile.addFriend',
          leftIcon: 'addFriend',
          onPress: changes.addFriend,
        }

  if (page.isMyUserProfile) return [share]
  return [
    (isFollowing || areFriends) && {
      titleTx: isMuted ? 'common.unmute' : 'common.mute',
      subTitleTx: isMuted ? 'userProfile.unmuteSubtitle' : 'userProfile.muteSubtitle',
      leftIcon: isMuted ? 'alert' : 'mute',
      leftIconColor: isMuted ? 'black' : 'alertRed',
      onPress: changes.toggleMuted,
    },
    {
      titleTx: 'common.report',
      leftIcon: 'heySpeech',
      leftIconColor: 'alertRed',
      disabled: !userProfile,
      onPress: report,
    },
    {
      titleTx: isBlocked ? 'common.unblock' : 'common.block',
      leftIcon: 'profileSlashed',
      leftIconColor: 'alertRed',
      disabled: !userProfile,
      onPress: changes.toggleBlocked,
    },
    share,
    friendship,
    Boolean(userProfile?.userVerified) && {
      titleTx: isFollowing ? 'common.unfollow' : 'common.follow',
      leftIcon: isFollowing ? 'removeFriend' : 'addFriend',
      leftIconColor: isFollowing ? 'alertRed' : 'black',
      onPress: changes.toggleFollowing,
    },
  ]
}
