import { Button } from 'app/components/legacy/button'
import { Text } from 'app/components/legacy/text'
import { ObjectListItem } from 'app/components/object-list-item'
import { Screen } from 'app/components/screen'
import { useToast } from 'app/components/toast'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { waitForNavAnim } from 'app/go-to'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { copyText } from 'app/platform/sharing/clipboard'
import { type WithLobbyDetails, withLobbyDetails } from 'app/screens/lobby-sheet/lobby-details-provider'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { styles } from './group-screens.styles'

const descriptions: Record<string, TxKey | undefined> = {
  'valorant-id': 'addInGame.valorantDescription',
  'league-of-legends-id': 'addInGame.lolDescription',
}

/** Lists the in-game names of the group's members, so that users can add each other as friends in the game. */
export const AddInGameScreen = withLobbyDetails(
  observer(({ navigation, showLobbyDetails }: ScreenProps<'addInGameScreen'> & WithLobbyDetails) => {
    const { currentLFGEvent } = useStores().lfgStore
    const { toast, showToast } = useToast()
    const returnToLobby = () => {
      navigation.goBack()
      waitForNavAnim(showLobbyDetails)
    }
    return (
      <Screen>
        <View style={styles.head}>
          <Headline>
            <Text preset="title" tx="addInGame.title" size={25} align="center" />
          </Headline>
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
              rightElement={<CopyName name={lead_user?.gamertag || lead_user?.username || ''} tell={showToast} />}
            />
          ))}
        </ScrollView>
        {toast}
        <View style={styles.buttons}>
          <Button tx="addInGame.returnToLobby" onPress={returnToLobby} style={styles.button} />
        </View>
      </Screen>
    )
  }),
)

/** Copies a name such as "quietstorm#1011", to search for it in the game. */
const CopyName = ({ name, tell }: { name: string; tell: ReturnType<typeof useToast>['showToast'] }) => (
  <PressableOpacity
    hitSlop={12}
    accessibilityLabel={`${translate('common.copy')} ${name}`}
    onPress={async () => tell((await copyText(name)) ? 'mediaActionMenu.linkCopied' : 'errors.default')}
  >
    <Icon icon="copy" size={20} color={palette.tolvaBlue} />
  </PressableOpacity>
)
