import { Text } from 'app/components/legacy/text'
import { PickerList, SelectRow, usePicker } from 'app/components/picker'
import { SearchBar } from 'app/components/search-bar'
import type { CloseSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useTask } from 'app/dialogs/use-task'
import { type TxKey, translatePlural } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { type WithInAppNotification, withInAppNotification } from 'app/services/in-app-notification'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { styles } from './create-lobby.styles'
import { JUST_CHATTING_ITEM, type LobbyType } from './lobby-type'
import { NoFriends } from './no-friends'
import { type Invitee, sendInvites } from './send-invites'
import { StepFooter } from './step-footer'
import { useInvitees } from './use-invitees'

interface InviteLobbyFriendsProps {
  onPressDone: () => void
  onPressBack: () => void
  /** Closes the surrounding sheet. */
  close: CloseSheet
  selectedGames?: LobbyType[]
  inviteFriendsScreenTitle?: TxKey
  /** Replaces the friends list. */
  people?: Invitee[]
}

/** Shorter lists have no search bar. */
const FEW = 8

/** Invites friends to the user's lobby, which is created with the first invitation. */
export const InviteLobbyFriends = withInAppNotification(
  observer(
    ({
      onPressDone,
      onPressBack,
      close,
      selectedGames = [],
      inviteFriendsScreenTitle = 'createLobby.inviteFriends',
      people,
      showInAppNotification,
    }: InviteLobbyFriendsProps & WithInAppNotification) => {
      const { lobbyStore } = useStores()
      const picker = usePicker<Invitee>()
      const { chosen } = picker
      const { isBusy, run } = useTask()
      const { invitees, state, reload, refresh } = useInvitees(selectedGames, people)
      const [onlyGame] = selectedGames
      const isOneType = selectedGames.length === 1
      const isJustChat = isOneType && onlyGame?.id === JUST_CHATTING_ITEM.id

      const send = async () => {
        const gameId = isOneType && !isJustChat ? (onlyGame?.id ?? null) : null
        if (!(await run(() => sendInvites(lobbyStore, chosen, gameId)))) return
        const message = translatePlural('createLobby.friendInvited', { count: chosen.length })
        showInAppNotification({ message, icon: 'checkMark', autoHide: 3 })
        onPressDone()
      }

      const refusalOf = ({ id }: Invitee): TxKey | undefined => {
        const known = lobbyStore.lobbyMembersRequestsList.find(({ user_id }) => user_id === id)
        return known && (known.isRequest ? 'createLobby.inviteSent' : 'common.joined')
      }
      const sharedGames = ({ games = [] }: Invitee) =>
        selectedGames
          .filter(({ id }) => games.includes(id))
          .map(({ name }) => name)
          .join(', ')

      return (
        <View style={styles.step}>
          <View style={styles.head}>
            <Text preset="text" tx={inviteFriendsScreenTitle} size={17} weight="600" />
            {selectedGames.length && !isJustChat ? (
              <Text
                preset="text"
                tx="createLobby.inviteDescription"
                appendText={` ${selectedGames.map(({ name }) => name).join(', ')}`}
                size={12}
              />
            ) : null}
          </View>
          {invitees.length > FEW ? (
            <SearchBar onChangeText={picker.setSearchText} containerStyle={styles.search} />
          ) : null}
          <PickerList
            picker={picker}
            sections={[{ items: invitees }]}
            refusalOf={refusalOf}
            renderRow={(row) => <SelectRow {...row} details={sharedGames(row.item)} />}
            empty={
              <ListState state={state} onRetry={reload}>
                <NoFriends close={close} />
              </ListState>
            }
            onRefresh={refresh}
            contentContainerStyle={styles.list}
          />
          <StepFooter
            onPressBack={onPressBack}
            tx="common.sendInvite"
            disabled={!chosen.length || isBusy}
            loading={isBusy}
            onPress={() => void send()}
          />
        </View>
      )
    },
  ),
)
