import { useFocusEffect } from '@react-navigation/native'
import { Text } from 'app/design-system/components/atoms/text'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { Lobby } from 'app/models/lobby-store/lobby'
import { useStores } from 'app/models/root-store/root-store-context'
import { FriendActivityItem, FriendActivityMenu } from 'app/screens/friend-activity'
import { observer } from 'mobx-react-lite'
import { clone } from 'mobx-state-tree'
import { useCallback, useState } from 'react'
import { View } from 'react-native'
import { styles } from './home-welcome.styles'

/** The lobbies that friends are in. */
export const ActiveLobbies = observer(() => {
  const { contentStore, lobbyStore } = useStores()
  const ownLobbyId = lobbyStore.lobby?.id
  const { friendActivity } = contentStore.homeFeed
  const sheet = useSheetRef()
  /** A copy, because the sheet stays open when the lobby is removed from the list. */
  const [lobby, setLobby] = useState<Lobby>()
  const hideMenu = () => sheet.current?.dismiss()

  useFocusEffect(
    // The list changes with every member who joins or leaves.
    useCallback(() => void contentStore.fetchHomeFeed(), [contentStore, ownLobbyId, lobby]),
  )

  return (
    <>
      {friendActivity.length ? (
        <View style={styles.lobbies}>
          <Text tx="homeScreen.friendActivity" fontPreset="SMALL_BOOK" color="darkGrey" textAlign="center" />
          {friendActivity.map((one) => (
            <FriendActivityItem
              key={one.id}
              item={one}
              onPress={() => {
                setLobby(clone(one))
                sheet.current?.present()
              }}
            />
          ))}
        </View>
      ) : null}
      <BottomSheet sheetRef={sheet} snapPoints={['50%']} accessibilityLabel={lobby?.name || translate('common.lobby')}>
        {lobby ? <FriendActivityMenu lobby={lobby} hideMenu={hideMenu} /> : null}
      </BottomSheet>
    </>
  )
})
