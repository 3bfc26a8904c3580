import type { NavigationAction } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { useClearLowerEdge } from 'app/components/use-clear-lower-edge'
import {
  Facepile,
  IconButton,
  NavigationBar,
  PressableOpacity,
  Text,
  useSheetRef,
  VerifiedText,
} from 'app/design-system'
import { goToDMUsersScreen } from 'app/go-to'
import { translate, translatePlural } from 'app/i18n/translate'
import { sortedNames } from 'app/models/direct-message-store/context-views'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { IS_WEB } from 'app/platform/constants'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { useKeyboardShown } from 'app/platform/inputs/use-keyboard-shown'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DMActionMenu } from './action-menu'
import { DMChatWindow } from './chat/chat-window'
import { useConversationPage } from './chat/conversation-hooks'
import { RequestIntroduction } from './request-introduction'

/** One conversation, or a new one that its first message creates. */
export const DMScreen = observer(function DMScreen({ route, navigation }: ScreenProps<'dmScreen'>) {
  const { directMessageStore, lobbyStore } = useStores()
  const { dmContextId: givenId, newDMUsers, newDMForAdminSupport, entryPoint } = route.params
  const { bottom } = useSafeAreaInsets()
  const isTyping = useKeyboardShown() && !IS_WEB
  const menu = useSheetRef()
  const [dmContextId, setDMContextId] = useState(givenId ?? null)
  const context = directMessageStore.getContext(dmContextId)

  const { retry, hasEnded } = useConversationPage(dmContextId)
  useClearLowerEdge()

  const goToMembersScreen = () => {
    if (dmContextId || newDMUsers) goToDMUsersScreen(navigation, { dmContextId, newDMUsers })
  }
  /** Applies to every way back, including the system's, but not when opening another page closes this one. */
  const reopenLobby = useStableCallback(({ type }: NavigationAction) => {
    if (entryPoint !== 'lobby' || !['GO_BACK', 'POP'].includes(type)) return
    // The user was removed from the lobby, which its store may not know yet.
    if (hasEnded.current) return void lobbyStore.getCurrentLobby()
    if (!lobbyStore.isInLobby) return
    lobbyStore.openLobbyFromStore()
    void context?.getUnreadMessagesData()
  })
  useEffect(
    () => navigation.addListener('beforeRemove', ({ data }) => reopenLobby(data.action)),
    [navigation, reopenLobby],
  )
  const openMenu = () => {
    hideKeyboard()
    menu.current?.present()
  }

  const readers = context?.activeUsersFacepileData ?? []
  const hasMenu = context && !context.isPendingUserAccept
  return (
    <Screen statusBarColor={palette.navBG} testID="DM.Screen">
      <NavigationBar
        testID="DM.NavBar"
        leftTestID="Back"
        leftComponent={
          <View style={styles.left}>
            <IconButton
              icon="grayCarrotLeft"
              color="tolvaBlue"
              size={20}
              hitSlop={30}
              accessibilityLabel={translate('common.back')}
              onPress={navigation.goBack}
              testID="DM.Header.LeftControl.IconButton"
            />
            {readers.length ? (
              <PressableOpacity
                accessibilityLabel={translatePlural('directMessageScreen.readingNow', {
                  count: readers.length,
                  names: readers.map(({ name }) => name).join(', '),
                })}
                onPress={goToMembersScreen}
                testID="DMScreen.NavBar.Facepile.TO"
              >
                <Facepile people={readers} iconSize={moderateScale(27)} />
              </PressableOpacity>
            ) : null}
          </View>
        }
        titleComponent={
          <View style={styles.title}>
            <VerifiedText
              text={context?.title ?? sortedNames(newDMUsers ?? []).join(', ')}
              verified={context?.titleVerified}
              centered
              fontPreset="CALLOUT_MEDIUM"
              containerStyle={styles.name}
            />
            {context?.header_subtitle ? (
              <Text text={context.header_subtitle} fontPreset="TINY_BOOK" color="darkGrey" numberOfLines={1} />
            ) : null}
          </View>
        }
        rightTestID="Ellipis"
        rightIcon={hasMenu ? 'ellipsis' : undefined}
        rightIconSize={18}
        rightAccessibilityLabel={translate('common.actions')}
        onRightPress={hasMenu ? openMenu : undefined}
      />
      {context?.is_admin_support === 1 ? (
        <View style={styles.support}>
          <Text tx="directMessageScreen.AdminMessage" fontPreset="SMALL_MEDIUM" color="white" />
        </View>
      ) : null}
      {!dmContextId && newDMUsers?.length === 1 ? <RequestIntroduction person={newDMUsers[0]} /> : null}
      <View style={[styles.chat, { paddingBottom: isTyping ? 0 : bottom }]} testID="DM.ChatWindow">
        <DMChatWindow {...{ dmContextId, newDMUsers, newDMForAdminSupport, setDMContextId, retry }} />
      </View>
      <DMActionMenu actionMenuRef={menu} dmContext={context} goToMembersScreen={goToMembersScreen} />
    </Screen>
  )
})

const styles = StyleSheet.create({
  left: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  title: { alignItems: 'center', maxWidth: '100%' },
  name: { flexGrow: 0, flexBasis: 'auto', maxWidth: '100%' },
  support: {
    height: moderateScale(28),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.tolvaBlue,
  },
  chat: { flex: 1, backgroundColor: palette.white },
})
