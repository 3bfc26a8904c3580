import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { UserRow } from 'app/design-system/components/molecules/rows/user-row'
import { goToAddFriendsScreen, goToProfileScreen } from 'app/go-to'
import { type Navigation, show } from 'app/go-to/steps'
import type { Friend } from 'app/models/friends-store/friend'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { SocialSidebarEmptySection } from './empty-section'
import { styles } from './friends-section.styles'
import { SideBarSection } from './side-bar-section'

const SHOWN = 7

interface FriendsSectionProps {
  /** Search results, online friends first. */
  friends: Friend[]
  navigation: Navigation
}

export const FriendsSection = observer(function FriendsSection({ friends, navigation }: FriendsSectionProps) {
  const { friendsStore, userStatusStore } = useStores()
  const { hasFriends, friendsState } = friendsStore
  const add = () => goToAddFriendsScreen(navigation)

  return (
    <SideBarSection tx="common.friends" addTx="inviteFriends.addFriends" onAdd={add}>
      {friends.slice(0, SHOWN).map(({ id, username, profilePicUrl, verified }) => {
        const status = userStatusStore.getUserStatus(id)
        return (
          <UserRow
            key={id}
            avatar={profilePicUrl}
            avatarSize={26}
            title={username}
            titleFontPreset="SMALL_BOOK"
            verified={Boolean(verified)}
            subTitle={status?.status_message}
            subtitleFontPreset="SMALL_BOOK"
            subTitleColor="darkGrey"
            isOnline={status?.isOnline}
            onPressButton={() => goToProfileScreen(navigation, { userId: id, username, profilePicUrl })}
          />
        )
      })}
      {hasFriends ? (
        <PressableOpacity onPress={() => show(navigation, 'allFriendsScreen', undefined)} style={styles.all}>
          <View style={styles.circle}>
            <Icon icon="people" size={12} color="grey" />
          </View>
          <Text tx="common.viewAll" fontPreset="SMALL_MEDIUM" />
        </PressableOpacity>
      ) : (
        <ListState state={friendsState} onRetry={friendsStore.fetchFriendData}>
          <SocialSidebarEmptySection section="FRIENDS" buttonOnPress={add} />
        </ListState>
      )}
    </SideBarSection>
  )
})
