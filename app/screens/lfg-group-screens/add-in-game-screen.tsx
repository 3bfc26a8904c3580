import { Button } from 'app/components/button'
import { ObjectListItem } from 'app/components/object-list-item'
import { Screen } from 'app/components/screen'
import { Text } from 'app/components/text'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { waitForNavAnim } from 'app/navigators/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { type WithLobbyDetails, withLobbyDetails } from 'app/screens/lobby-sheet/lobby-details-provider'
import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { styles } from './group-screens.styles'

const descriptions: Record<string, TxKey | undefined> = {
  'valorant-id': 'addInGame.valorantDescription',
  'league-of-legends-id': 'addInGame.lolDescription',
}

/** The names of the group's members in the game, where they become friends too. */
export const AddInGameScreen = withLobbyDetails(
  observer(({ navigation, showLobbyDetails }: ScreenProps<'addInGameScreen'> & WithLobbyDetails) => {
    const { currentLFGEvent } = useStores().lfgStore
    const returnToLobby = () => {
      navigation.goBack()
      waitForNavAnim(showLobbyDetails)
    }
    return (
      <Screen>
        <View style={styles.head}>
          <Text preset="title" tx="addInGame.title" size={25} align="center" accessibilityRole="header" />
          <Text
            preset="text"
            tx={descriptions[currentLFGEvent?.game_id?.id ?? ''] ?? 'addInGame.description'}
            align="center"
          />
        </View>
        <ScrollView style={styles.list}>
          {currentLFGEvent?.matchup?.lfgEvents?.map(({ id, lead_user }) => (
            <ObjectListItem
              key={id}
              item={{ title: lead_user?.gamertag || lead_user?.username, iconSource: lead_user?.profilePicUrl }}
              rightIcon=""
            />
          ))}
        </ScrollView>
        <View style={styles.buttons}>
          <Button tx="addInGame.returnToLobby" onPress={returnToLobby} style={styles.button} />
        </View>
      </Screen>
    )
  }),
)
