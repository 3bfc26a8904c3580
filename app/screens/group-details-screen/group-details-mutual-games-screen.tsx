import { ObjectListItem } from 'app/components/object-list-item'
import { ObjectListScreen } from 'app/components/object-list-screen'
import { goToGroupDetailsMutualGameMembersScreen } from 'app/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { includesText } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useGroup } from '../group-screen/use-group'

/** What members play; each game leads to its players. */
export const GroupDetailsMutualGamesScreen = observer(function GroupDetailsMutualGamesScreen({
  route,
  navigation,
}: ScreenProps<'groupDetailsMutualGamesScreen'>) {
  const { groupId } = route.params
  const { group, notice } = useGroup(groupId)
  const [text, setText] = useState('')
  if (notice) return notice

  const found = group?.games.filter(({ name }) => includesText(name, text)) ?? []
  return (
    <ObjectListScreen
      goBack={navigation.goBack}
      headerTx="groupDetailsMutualGamesScreen.mutualGames"
      onSearch={setText}
      data={found.map(({ game_id, name, img_src }) => ({ id: game_id, title: name, image: img_src }))}
      state={group?.stateOf('games') ?? 'pending'}
      onRetry={() => void group?.getGroupGames()}
      emptyListTx="groupDetailsMutualGamesScreen.noMutualGames"
      customRenderItem={({ id, title, image }) => (
        <ObjectListItem
          item={{ title, iconSource: image }}
          iconStyle={{ transform: [{ rotate: '180deg' }] }}
          onPress={() => goToGroupDetailsMutualGameMembersScreen(navigation, { groupId, gameId: id, gameName: title })}
        />
      )}
    />
  )
})
