import { Text } from 'app/components/text'
import { Loader } from 'app/design-system/components/atoms/loader'
import { BottomSheetFlatList } from 'app/design-system/components/molecules/bottom-sheet'
import type { TxKey } from 'app/i18n/translate'
import { sortFriends } from 'app/models/friends-store/sort-friends'
import { useStores } from 'app/models/root-store/root-store-context'
import { type WithInAppNotification, withInAppNotification } from 'app/services/in-app-notification'
import { tellFailure } from 'app/utils/tell-failure'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { styles } from './create-lobby.styles'
import { InviteeRow } from './invitee-row'
import { JUST_CHATTING_ITEM, type LobbyType, toggle } from './lobby-type'
import { type Invitee, sendInvites } from './send-invites'
import { StepFooter } from './step-footer'
import { useInvitees } from './use-invitees'

interface InviteLobbyFriendsProps {
  onPressDone: () => void
  onPressBack: () => void
  selectedGames?: LobbyType[]
  inviteFriendsScreenTitle?: TxKey
  /** In place of the friends. */
  people?: Invitee[]
}

/** Friends, or other people, to invite to the user's lobby; it is opened with the first invitation. */
export const InviteLobbyFriends = withInAppNotification(
  observer(
    ({
      onPressDone,
      onPressBack,
      selectedGames = [],
      inviteFriendsScreenTitle = 'createLobby.inviteFriends',
      people,
      showInAppNotification,
    }: InviteLobbyFriendsProps & WithInAppNotification) => {
      const rootStore = useStores()
      const [chosen, setChosen] = useState<Invitee[]>([])
      const [isSending, setIsSending] = useState(false)
      const { invitees, isLoading, refresh } = useInvitees(selectedGames, people)
      const [onlyGame] = selectedGames
      const isOneType = selectedGames.length === 1
      const isJustChat = isOneType && onlyGame?.id === JUST_CHATTING_ITEM.id

      const send = async () => {
        setIsSending(true)
        const gameId = isOneType && !isJustChat ? (onlyGame?.id ?? null) : null
        const result = await sendInvites(rootStore.lobbyStore, chosen, gameId)
        setIsSending(false)
        if (result.kind !== 'ok') return tellFailure(result)
        const message = chosen.length === 1 ? '1 Friend was invited' : `${chosen.length} Friends was invited`
        showInAppNotification({ message, icon: 'checkMark', autoHide: 3 })
        onPressDone()
      }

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
          {isLoading ? (
            <Loader size={30} containerStyle={styles.middle} />
          ) : (
            <BottomSheetFlatList
              data={sortFriends(invitees, rootStore)}
              extraData={chosen}
              keyExtractor={({ id }: Invitee) => id}
              renderItem={({ item }: { item: Invitee }) => (
                <InviteeRow
                  person={item}
                  selectedGames={selectedGames}
                  isChosen={chosen.some(({ id }) => id === item.id)}
                  onPress={() => setChosen(toggle(chosen, item))}
                />
              )}
              ListEmptyComponent={
                <Text preset="text" tx="createLobby.noFriendsToShow" align="center" style={styles.empty} />
              }
              refreshing={false}
              onRefresh={refresh}
              contentContainerStyle={styles.list}
            />
          )}
          <StepFooter
            onPressBack={onPressBack}
            tx="common.sendInvite"
            disabled={!chosen.length || isSending}
            loading={isSending}
            onPress={() => void send()}
          />
        </View>
      )
    },
  ),
)
