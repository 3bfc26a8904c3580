import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { IconButton } from './icon-button'
import { UserSocialIconButton } from './user-social-icon-button'

const user = {
  id: 'other',
  loadingAdd: false,
  loadingFollow: false,
  addUser() {},
  cancelFriendRequest() {},
  followUser() {},
  unfollowUser() {},
}

export default () => (
  <>
    <Sample name="At rest, busy, disabled; 5, 250" row style={{ gap: 28, padding: 12 }}>
      <IconButton icon="settings" accessibilityLabel="Settings" />
      <IconButton icon="settings" accessibilityLabel="Settings" loading />
      <IconButton icon="settings" accessibilityLabel="Settings" disabled />
      <IconButton icon="alert" accessibilityLabel="Alert" alertNumber={5} />
      <IconButton icon="alert" accessibilityLabel="Alert" alertNumber={250} />
    </Sample>
    <Sample name="Round" row>
      <IconButton
        icon="mic"
        accessibilityLabel="Mic"
        preset="round"
        color="white"
        containerStyle={{ backgroundColor: palette.onlineGreen }}
      />
      <IconButton
        icon="phoneX"
        accessibilityLabel="Hang up"
        preset="round"
        color="white"
        containerStyle={{ backgroundColor: palette.cherryRed }}
      />
      <IconButton
        icon="mic"
        accessibilityLabel="Mic"
        preset="round"
        loading
        style={{ tintColor: '#439cfe' }}
        containerStyle={{ backgroundColor: palette.passiveGrey }}
      />
    </Sample>
    <Sample name="Friend, asked, may add, adding, followed, may follow" row>
      <UserSocialIconButton user={{ ...user, relation: { isFriend: true, isFollowing: true } }} />
      <UserSocialIconButton user={{ ...user, relation: { friendRequestSent: true } }} />
      <UserSocialIconButton user={{ ...user, relation: { canAdd: true } }} />
      <UserSocialIconButton user={{ ...user, relation: { canAdd: true }, loadingAdd: true }} />
      <UserSocialIconButton user={{ ...user, relation: { isFollowing: true } }} />
      <UserSocialIconButton user={{ ...user, relation: { canFollow: true } }} />
    </Sample>
  </>
)
