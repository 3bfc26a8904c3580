import { useFocusEffect } from '@react-navigation/native'
import { NewDMActionSheet } from 'app/components/new-dm-action-sheet'
import { Screen } from 'app/components/screen'
import { SearchBar } from 'app/components/search-bar'
import { useLoad } from 'app/components/use-load'
import { BottomSheet, NavigationBar, Text, TextButton, useSheetRef } from 'app/design-system'
import { goToDMRequestsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { useKeyboardShown } from 'app/platform/inputs/use-keyboard-shown'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EmptyInbox } from './empty-inbox'
import { InboxList } from './inbox-list'

/** The conversations of the user, newest first. */
export const DMInboxScreen = observer(function DMInboxScreen({ navigation, route }: ScreenProps<'dmInboxScreen'>) {
  const { directMessageStore, notificationsStore } = useStores()
  const newMessage = useSheetRef()
  const isTyping = useKeyboardShown()
  const [searchText, setSearchText] = useState('')
  const { state, reload } = useLoad(directMessageStore.getAllDMContexts)
  useFocusEffect(
    useCallback(() => void notificationsStore.fetchMutedNotifications('direct-message-context'), [notificationsStore]),
  )

  const contexts = directMessageStore.orderedContexts({ excludeContextTypes: ['lobbies'] })
  const found = contexts.filter(({ name, title }) => includesText(name || title, searchText))
  const count = directMessageStore.pendingDMContextCount
  const openNewMessage = () => {
    hideKeyboard()
    newMessage.current?.present()
  }

  return (
    <Screen
      testID="DMInbox.Screen"
      statusBarColor={palette.navBG}
      screenOverlayOptions={{ showLobbyDetailWidget: true }}
    >
      <NavigationBar
        testID="DMInbox.NavBar"
        titleTx="common.messages"
        leftPreset={route.name === 'dmInboxScreen' ? 'back_button' : undefined}
        rightTestID="AddNewMessage"
        rightIcon="commentEnabledLarge"
        rightIconSize={18}
        rightIconColor="tolvaBlue"
        rightAccessibilityLabel={translate('directMessageScreen.newMessage')}
        onRightPress={openNewMessage}
      />
      <SearchBar testID="DMInbox.NavBar.SearchBar" onChangeText={setSearchText} containerStyle={styles.search} />
      <View style={styles.body} testID="DMInbox.FlexView">
        <TextButton
          tx={count ? 'directMessageScreen.messageRequestsCount' : 'directMessageScreen.messageRequests'}
          txOptions={{ count }}
          fontPreset="SMALL_MEDIUM"
          color={count ? 'lightBlue' : 'lightGrey'}
          hitSlop={10}
          onPress={() => goToDMRequestsScreen(navigation)}
          style={styles.requests}
        />
        {found.length ? (
          <InboxList contexts={found} />
        ) : contexts.length ? (
          <Text
            tx="directMessageScreen.noResults"
            txOptions={{ searchText }}
            fontPreset="SUBBODY_BOOK"
            color="lightGrey"
            textAlign="center"
            style={styles.noResults}
          />
        ) : (
          <EmptyInbox state={state} onRetry={reload} />
        )}
      </View>
      <BottomSheet
        sheetRef={newMessage}
        snapPoints={[isTyping ? '85%' : '50%']}
        accessibilityLabel={translate('directMessageScreen.newMessage')}
      >
        <NewDMActionSheet closeModal={() => newMessage.current?.dismiss()} />
      </BottomSheet>
    </Screen>
  )
})

const styles = StyleSheet.create({
  search: {
    paddingHorizontal: moderateScale(16),
    paddingBottom: moderateScale(10),
    backgroundColor: palette.navBG,
  },
  body: { flex: 1, backgroundColor: palette.white },
  requests: { alignSelf: 'flex-end', paddingHorizontal: moderateScale(16), paddingVertical: moderateScale(10) },
  noResults: { padding: moderateScale(30) },
})
