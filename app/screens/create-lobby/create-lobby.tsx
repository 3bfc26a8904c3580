import { SlidePanel } from 'app/components/slide-panel'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { waitForNavAnim } from 'app/go-to'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { Reachable } from 'app/platform/accessibility/reachable'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { ChooseLobbyGame } from './choose-lobby-game'
import { styles } from './create-lobby.styles'
import { InviteLobbyFriends } from './invite-lobby-friends'
import { JUST_CHATTING_ITEM, type LobbyType } from './lobby-type'
import type { Invitee } from './send-invites'

interface CreateLobbyProps {
  /** Closes the surrounding sheet. */
  close: CloseSheet
  skipGameStep?: boolean
  inviteFriendsScreenTitle?: TxKey
  /** Replaces the friends list. */
  people?: Invitee[]
}

const justChat = [JUST_CHATTING_ITEM]

/** The steps to a new lobby: choose games, invite friends, open it. */
export const CreateLobby = observer(
  ({ close, skipGameStep = false, inviteFriendsScreenTitle, people }: CreateLobbyProps) => {
    const { gameStore, lobbyStore, userStore } = useStores()
    const [chosen, setChosen] = useState<LobbyType[]>()
    useEffect(() => void gameStore.ensureUserGames(), [gameStore])

    const invite = (selectedGames: LobbyType[], goBack: () => void) => (
      <InviteLobbyFriends
        selectedGames={selectedGames}
        inviteFriendsScreenTitle={inviteFriendsScreenTitle}
        people={people?.filter(({ id }) => id !== userStore.id)}
        onPressBack={goBack}
        close={close}
        onPressDone={() => {
          close()
          waitForNavAnim(lobbyStore.openLobbyFromStore)
        }}
      />
    )
    if (skipGameStep) return invite(justChat, close)

    return (
      <View style={styles.step}>
        <Reachable isReachable={!chosen} style={styles.step}>
          <ChooseLobbyGame onPressNext={setChosen} onPressBack={() => close()} />
        </Reachable>
        {chosen ? (
          <SlidePanel
            accessibilityLabel={translate(inviteFriendsScreenTitle ?? 'createLobby.inviteFriends')}
            onGone={() => setChosen(undefined)}
          >
            {(goBack) => invite(chosen, goBack)}
          </SlidePanel>
        ) : null}
      </View>
    )
  },
)
