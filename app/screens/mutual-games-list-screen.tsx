import { ObjectListScreen } from 'app/components/object-list-screen'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'

/** The games that the user and the person of the open profile both play. */
export const MutualGamesListScreen = observer(function MutualGamesListScreen({
  navigation,
  route: { params },
}: ScreenProps<'mutualGamesListScreen'>) {
  const { navigationStore } = useStores()
  const games = navigationStore.getUserProfileScreenFromKey(params.userProfileScreenKey)?.mutualGames ?? []
  return (
    <ObjectListScreen
      isPeopleList
      listType="simple"
      headerText="Mutual Games"
      goBack={navigation.goBack}
      data={games.map(({ id, name, img_src }) => ({ id, title: name, image: img_src, showStatus: false }))}
      emptyListText="No Mutual Games"
    />
  )
})
