import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import type { IconKey } from '../icon'
import { IconButton } from './icon-button'

/** Another user, with the signed-in user's relation to them. */
type RelatedUser = {
  id?: string | null
  relation: { [One in Relation['holds']]?: boolean | null }
  loadingAdd?: boolean | null
  loadingFollow?: boolean | null
  addUser: (source: string) => unknown
  cancelFriendRequest: () => unknown
  followUser: (source: string) => unknown
  unfollowUser: () => unknown
}

type Sources = {
  /** Where the button was pressed, for analytics. */
  friendRequestSentSource?: string
  followUserSource?: string
}

type Relation = {
  holds: 'isFriend' | 'friendRequestSent' | 'canAdd' | 'isFollowing' | 'canFollow'
  icon: IconKey
  label: TxKey
  box?: 'light' | 'dark'
  busy?: 'loadingAdd' | 'loadingFollow'
  press?: (user: RelatedUser, sources: Sources) => unknown
}

/** The first match is shown. */
const relations: Relation[] = [
  { holds: 'isFriend', icon: 'userCheck', label: 'common.friends' },
  {
    holds: 'friendRequestSent',
    icon: 'friendPending',
    label: 'userProfile.friendRequestSent',
    box: 'dark',
    busy: 'loadingAdd',
    press: (user) => user.cancelFriendRequest(),
  },
  {
    holds: 'canAdd',
    icon: 'addFriend',
    label: 'userProfile.addFriend',
    box: 'light',
    busy: 'loadingAdd',
    press: (user, { friendRequestSentSource }) => user.addUser(friendRequestSentSource ?? ''),
  },
  {
    holds: 'isFollowing',
    icon: 'checkLine',
    label: 'common.unfollow',
    box: 'dark',
    busy: 'loadingFollow',
    press: (user) => user.unfollowUser(),
  },
  {
    holds: 'canFollow',
    icon: 'lonePlus',
    label: 'common.follow',
    box: 'light',
    busy: 'loadingFollow',
    press: (user, { followUserSource }) => user.followUser(followUserSource ?? ''),
  },
]

type UserSocialIconButtonProps = Sources & { user?: RelatedUser | null }

/** Sends or cancels a friend request, follows or unfollows. */
export const UserSocialIconButton = observer(function UserSocialIconButton({
  user,
  ...sources
}: UserSocialIconButtonProps) {
  const { userStore } = useStores()
  if (!user || user.id === userStore.id) return null
  const relation = relations.find(({ holds }) => user.relation[holds])
  if (!relation) return null

  const { icon, label, box, busy, press } = relation
  return (
    <IconButton
      icon={icon}
      size={13}
      color="darkGrey"
      hitSlop={15}
      loading={Boolean(busy && user[busy])}
      onPress={press && (() => void press(user, sources))}
      accessibilityLabel={translate(label)}
      containerStyle={[styles.box, box && styles.framed, box === 'dark' && styles.dark]}
    />
  )
})

const styles = StyleSheet.create({
  box: { width: moderateScale(34), height: moderateScale(30), alignItems: 'center', justifyContent: 'center' },
  framed: { borderWidth: 1, borderColor: palette.grey, borderRadius: 7 },
  dark: { backgroundColor: palette.lightGrey },
})
