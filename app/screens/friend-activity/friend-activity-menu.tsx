import { ActionMenu } from 'app/components/action-menu'
import { Button } from 'app/components/legacy/button'
import { SheetFooter } from 'app/components/sheet-footer'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { showFailure } from 'app/dialogs/show-failure'
import { useTask } from 'app/dialogs/use-task'
import { goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { Lobby } from 'app/models/lobby-store/lobby'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { styles } from './friend-activity.styles'

interface Props {
  lobby: Lobby
  /** Closes the surrounding sheet. */
  hideMenu: CloseSheet
}

/** The members of a friend's lobby, and a button to join. */
export const FriendActivityMenu = observer(({ lobby, hideMenu }: Props) => {
  const { lobbyStore } = useStores()
  const { isBusy, run } = useTask()

  const join = async () => {
    const { id, is_private } = lobby
    const isDone = await run(
      () => (is_private ? lobbyStore.joinLobbyRequest(id) : lobbyStore.joinOpenLobby(id)),
      (result) => {
        showFailure(result, { 'not-found': 'friendActivity.lobbyEnded', LOBBY_PRIVATE: 'friendActivity.lobbyPrivate' })
        if (['not-found', 'forbidden'].includes(result.kind)) hideMenu() // closing the sheet reloads the lobbies
      },
    )
    if (!isDone) return
    hideMenu(is_private ? undefined : lobbyStore.openLobbyFromStore)
  }
  const mayEnter = !lobby.is_private || lobby.request_to_join

  return (
    <View style={styles.menu}>
      <BottomSheetScrollView style={styles.menu} contentContainerStyle={styles.people}>
        <ActionMenu
          headerTx="friendActivity.lobby"
          actions={lobby.lobbyUsers.map(({ user_id, username, profilePicUrl, userInDiscordChannel }) => ({
            id: user_id,
            title: username,
            description: userInDiscordChannel ? translate('friendActivity.inVoiceChat') : undefined,
            rightIcon: user_id === lobby.lead_user_id ? 'crown' : undefined,
            renderPicture: () => <UserAvatar size={41} source={profilePicUrl} username={username} />,
            action() {
              hideMenu()
              goToProfileScreen(null, { userId: user_id, username, profilePicUrl })
            },
          }))}
        />
      </BottomSheetScrollView>
      {mayEnter ? (
        <SheetFooter>
          <Button
            tx={lobby.is_private ? 'friendActivity.requestToJoin' : 'friendActivity.joinLobby'}
            loading={isBusy}
            disabled={isBusy}
            onPress={join}
            style={styles.join}
          />
        </SheetFooter>
      ) : null}
    </View>
  )
})
