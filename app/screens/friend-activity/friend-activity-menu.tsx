import { ActionMenu } from 'app/components/action-menu'
import { Button } from 'app/components/button'
import { SheetFooter } from 'app/components/sheet-footer'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { Lobby } from 'app/models/lobby-store/lobby'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToProfileScreen, waitForSheet } from 'app/navigators/go-to'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { styles } from './friend-activity.styles'

interface Props {
  lobby: Lobby
  /** Closes the surrounding sheet. */
  hideMenu(): void
}

/** The members of a friend's lobby, and a button to join. */
export const FriendActivityMenu = observer(({ lobby, hideMenu }: Props) => {
  const { lobbyStore } = useStores()
  const [isLoading, setIsLoading] = useState(false)

  const join = async () => {
    setIsLoading(true)
    const result = await (lobby.is_private ? lobbyStore.joinLobbyRequest(lobby.id) : lobbyStore.joinOpenLobby(lobby.id))
    setIsLoading(false)
    const hasEnded = result.kind === 'not-found'
    tellFailure(result, { 'not-found': 'friendActivity.lobbyEnded' })
    if (result.kind !== 'ok' && !hasEnded) return
    if (result.kind === 'ok' && !lobby.is_private) waitForSheet(lobbyStore.openLobbyFromStore)
    hideMenu() // the friends' lobbies are read anew then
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
            loading={isLoading}
            disabled={isLoading}
            onPress={join}
            style={styles.join}
          />
        </SheetFooter>
      ) : null}
    </View>
  )
})
