import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer'
import { useFocusEffect } from '@react-navigation/native'
import { GeneralInput } from 'app/design-system/components/molecules/inputs/general-input'
import { translate } from 'app/i18n/translate'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { DialogFrame } from 'app/platform/overlays/dialog-frame'
import { includesText } from 'app/utils/text'
import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { KeyboardAvoidingView, ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CommunitiesSection } from './communities-section'
import { FriendsSection } from './friends-section'
import { GroupsSection } from './groups-section'
import { NoResults } from './no-results'
import { OwnStrip } from './own-strip'
import { styles } from './social-side-bar.styles'

/** The content of the home drawer: the user, their friends, communities and groups. */
export const SocialSideBar = observer(function SocialSideBar({ navigation }: DrawerContentComponentProps) {
  const rootStore = useStores()
  const { communityStore, friendsStore, groupStore, userStatusStore } = rootStore
  const { top, bottom } = useSafeAreaInsets()
  const isClosed = useDrawerStatus() === 'closed'
  const [text, setText] = useState('')
  const wasLeft = useRef(false)

  useEffect(() => {
    if (isClosed) return hideKeyboard()
    // What has failed is tried again when the drawer is opened.
    if (friendsStore.friendsState !== 'done') friendsStore.fetchFriendData()
    if (communityStore.communitiesState === 'error') void communityStore.fetchUserCommunities()
    if (groupStore.groupsState === 'error') void groupStore.getUserGroups()
  }, [isClosed, communityStore, friendsStore, groupStore])
  useFocusEffect(
    useCallback(() => {
      // The first time, the sign-in loads all this.
      if (wasLeft.current) {
        friendsStore.fetchFriendData()
        void communityStore.fetchUserCommunities()
        void groupStore.getUserGroups()
        void userStatusStore.debounceFetchUserStatuses()
      }
      return () => {
        wasLeft.current = true
      }
    }, [communityStore, friendsStore, groupStore, userStatusStore]),
  )

  // Cached, since even the closed drawer re-renders on each page change, and the open one on each character typed.
  const sorted = useMemo(
    () => computed(() => sortFriends([...friendsStore.friends.values()], rootStore)),
    [friendsStore, rootStore],
  )
  const friends = sorted.get().filter(({ username }) => includesText(username, text))
  const isFound = ({ name }: { name: string }) => includesText(name, text)
  /** Whether each section has search results. */
  const found = {
    friends: !text || friends.length > 0,
    communities: !text || communityStore.userCommunities.some(isFound),
    groups: !text || groupStore.groupsArr.some(isFound),
  }

  return (
    <DialogFrame
      label={translate('common.friends')}
      isOpen={!isClosed}
      onEscape={() => navigation.closeDrawer()}
      style={[styles.bar, { paddingTop: top }]}
    >
      <OwnStrip navigation={navigation} />
      <GeneralInput
        placeholderTx="socialSideBar.searchBarPlaceholder"
        shortPlaceholderTx="common.search"
        onChangeText={setText}
        returnKeyType="search"
        autoCorrect={false}
        containerStyle={styles.search}
      />
      <KeyboardAvoidingView behavior="padding" enabled={!isClosed} style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: bottom }}>
          {found.friends ? <FriendsSection friends={friends} navigation={navigation} /> : null}
          {found.communities ? <CommunitiesSection text={text} navigation={navigation} /> : null}
          {found.groups ? <GroupsSection text={text} navigation={navigation} /> : null}
          {Object.values(found).some(Boolean) ? null : <NoResults />}
        </ScrollView>
      </KeyboardAvoidingView>
    </DialogFrame>
  )
})
