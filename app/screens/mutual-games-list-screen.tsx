import { ObjectListScreen } from 'app/components/object-list-screen'
import { useLoad } from 'app/components/use-load'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'

/** The games that the user and the person of the open profile both play. */
export const MutualGamesListScreen = observer(function MutualGamesListScreen({
  navigation,
  route: { params },
}: ScreenProps<'mutualGamesListScreen'>) {
  const { navigationStore } = useStores()
  const profile = navigationStore.getUserProfileScreenFromKey(params.userProfileScreenKey)
  const games = profile?.mutualGames ?? []
  const { state, reload } = useLoad(async () => profile?.fetchMutualGamesForUser())

  return (
    <ObjectListScreen
      isPeopleList
      listType="simple"
      headerTx="groupDetailsMutualGamesScreen.mutualGames"
      goBack={navigation.goBack}
      data={games.map(({ id, name, img_src }) => ({ id, title: name, image: img_src, showStatus: false }))}
      state={state}
      onRetry={reload}
      emptyListText={translate('groupDetailsMutualGamesScreen.noMutualGames')}
    />
  )
})
