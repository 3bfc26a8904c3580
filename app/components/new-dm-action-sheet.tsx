import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { goToAddFriendsScreen, goToDMScreen, waitForNavAnim } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { FooterGradient } from './footer-gradient'
import { Header } from './legacy/header'
import { Pills } from './legacy/pills'
import { PickerList, TickRow, usePicker } from './picker'
import { SearchBar } from './search-bar'

interface NewDMActionSheetProps {
  closeModal: () => void
  /** Starts a support conversation: offers all users, of whom one can be selected. */
  newDMForAdminSupport?: boolean
}

/** Chooses who a new conversation is with. */
export const NewDMActionSheet = observer(function NewDMActionSheet({
  closeModal,
  newDMForAdminSupport = false,
}: NewDMActionSheetProps) {
  const { directMessageStore, discoverStore, friendsStore, userStore } = useStores()
  const field = useRef<TextInput>(null)
  const [labelWidth, setLabelWidth] = useState(0)
  const source = newDMForAdminSupport ? discoverStore.searchedUsers : [...friendsStore.friends.values()]
  // Copies, since the selected people must outlive a new search.
  const candidates = source.map(({ id, username, profilePicUrl, verified }) => ({
    id: id ?? '',
    username: username ?? '',
    profilePicUrl: profilePicUrl ?? '',
    verified: Number(verified ?? 0),
  }))
  const picker = usePicker<(typeof candidates)[number]>({ isSingle: newDMForAdminSupport })
  const { chosen, searchText } = picker

  useEffect(() => {
    const timer = focusKeyboard(field)
    return () => clearTimeout(timer)
  }, [])
  useEffect(() => {
    if (newDMForAdminSupport) void discoverStore.searchUsers(searchText)
  }, [newDMForAdminSupport, discoverStore, searchText])

  const open = () => {
    closeModal()
    const known = directMessageStore.getContextForUsers([...chosen.map(({ id }) => id), userStore.id ?? ''])
    if (known) return goToDMScreen(undefined, { dmContextId: known.id })
    const newDMUsers = chosen.map(({ id, ...person }) => ({ user_id: id, ...person }))
    goToDMScreen(undefined, { dmContextId: null, newDMUsers, newDMForAdminSupport })
  }
  const findFriends = () => {
    closeModal()
    waitForNavAnim(() => goToAddFriendsScreen())
  }

  return (
    <View style={styles.sheet} testID="NewDMAction.Screen">
      <Header
        testID="NewDMAction.Header"
        headerTx="directMessageScreen.newMessage"
        titleStylePreset="title"
        leftTx="common.cancel"
        onLeftPress={closeModal}
        rightTx="common.next"
        rightDisabled={!chosen.length}
        onRightPress={open}
        style={styles.header}
      />
      <View style={styles.field} testID="NewDMAction.SearchBar.FlexView">
        <SearchBar
          inputRef={field}
          leftIcon=""
          placeholder=""
          showCancel={false}
          onChangeText={picker.setSearchText}
          inputStyle={{ paddingLeft: labelWidth }}
          testID="NewDMAction.SearchBar"
        />
        <View
          style={styles.label}
          onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}
          testID="NewDMAction.SearchBar.To.Text"
        >
          <Text tx="directMessageScreen.to" fontPreset="SUBBODY_BOOK" color="darkGrey" />
        </View>
      </View>
      {chosen.length ? (
        <Pills
          testID="NewDMAction.Pills"
          pills={chosen.map(({ id, username }) => ({ key: id, text: username }))}
          rightIcon="x"
          wrapPills
          onPillSelected={(index) => chosen[index] && picker.toggle(chosen[index])}
          containerStyle={styles.pills}
        />
      ) : null}
      <PickerList
        picker={picker}
        sections={[{ titleTx: newDMForAdminSupport ? undefined : 'directMessageScreen.friends', items: candidates }]}
        renderRow={(row) => <TickRow {...row} />}
        contentContainerStyle={styles.list}
        empty={
          newDMForAdminSupport ? (
            <ListState
              state={discoverStore.searches.PEOPLE.stateFor(searchText)}
              onRetry={() => void discoverStore.searchUsers(searchText)}
              tx="common.noResults"
            />
          ) : (
            <ListState state={friendsStore.friendsState} onRetry={friendsStore.fetchFriendData}>
              <View style={styles.empty}>
                <Text tx="directMessageScreen.noFriendsTitle" fontPreset="SUBBODY_MEDIUM" color="grey" />
                <Text tx="directMessageScreen.noFriendsSubtitle" fontPreset="SUBBODY_BOOK" color="lightGrey" />
                <Button
                  tx="directMessageScreen.findFriends"
                  preset="cta_small"
                  theme="secondary_grey"
                  onPress={findFriends}
                />
              </View>
            </ListState>
          )
        }
      />
      <FooterGradient style={styles.footer} />
    </View>
  )
})

const styles = StyleSheet.create({
  /** Reduces the header's top margin: a sheet has no status bar above it. */
  header: { marginTop: -moderateScale(14) },
  sheet: { flex: 1 },
  field: { paddingHorizontal: moderateScale(16), paddingVertical: moderateScale(8) },
  label: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: moderateScale(16),
    justifyContent: 'center',
    paddingLeft: moderateScale(14),
    paddingRight: moderateScale(6),
    pointerEvents: 'none',
  },
  pills: { paddingHorizontal: moderateScale(16), paddingBottom: moderateScale(8) },
  list: { paddingHorizontal: moderateScale(16), paddingBottom: moderateScale(30) },
  footer: { paddingTop: 0, paddingBottom: 0 },
  empty: {
    alignItems: 'center',
    gap: moderateScale(8),
    padding: moderateScale(30),
    backgroundColor: palette.white,
  },
})
