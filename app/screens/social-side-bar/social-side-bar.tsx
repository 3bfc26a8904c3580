import { type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer'
import { useFocusEffect } from '@react-navigation/native'
import { Text } from 'app/design-system/components/atoms/text'
import { GeneralInput } from 'app/design-system/components/molecules/inputs/general-input'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { Keyboard, KeyboardAvoidingView, ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FriendsSection } from './friends-section'
import { OwnStrip } from './own-strip'
import { styles } from './social-side-bar.styles'

/** What the home drawer holds: the user, and below whomever they know. */
export const SocialSideBar = observer(function SocialSideBar({ navigation }: DrawerContentComponentProps) {
  const rootStore = useStores()
  const { friendsStore, userStatusStore } = rootStore
  const { top, bottom } = useSafeAreaInsets()
  const isClosed = useDrawerStatus() === 'closed'
  const [text, setText] = useState('')

  useEffect(() => {
    if (isClosed) Keyboard.dismiss()
  }, [isClosed])
  useFocusEffect(
    useCallback(() => {
      friendsStore.fetchFriendData()
      userStatusStore.debounceFetchUserStatuses()
    }, [friendsStore, userStatusStore]),
  )

  const friends = sortFriends(
    [...friendsStore.friends.values()].filter(({ username }) => includesText(username, text)),
    rootStore,
  )
  const isFound = !text || friends.length > 0

  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <OwnStrip navigation={navigation} />
      <GeneralInput
        placeholderTx="socialSideBar.searchBarPlaceholder"
        onChangeText={setText}
        autoCorrect={false}
        containerStyle={styles.search}
      />
      <KeyboardAvoidingView behavior="padding" enabled={!isClosed} style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: bottom }}>
          {!text || friends.length ? <FriendsSection friends={friends} navigation={navigation} /> : null}
          {isFound ? null : (
            <View style={styles.noResults}>
              <Text tx="socialSideBar.noResults" fontPreset="SUBBODY_MEDIUM" color="grey" textAlign="center" />
              <Text
                tx="socialSideBar.trySomethingElse"
                fontPreset="SUBBODY_BOOK"
                color="lightGrey"
                textAlign="center"
              />
            </View>
          )}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  )
})
