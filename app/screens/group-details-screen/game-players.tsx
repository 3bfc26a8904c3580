import type { ScreenProps } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { PeopleList } from '../friend-lists/people-list'
import { useGroup } from '../group-screen/use-group'

interface GamePlayersProps {
  navigation: ScreenProps<'gameUsersScreen'>['navigation']
  groupId: string
  gameId: string
  title: string
}

export const GamePlayers = observer(function GamePlayers({ navigation, groupId, gameId, title }: GamePlayersProps) {
  const { group, notice } = useGroup(groupId)
  const [text, setText] = useState('')
  if (notice) return notice
  return (
    <PeopleList
      navigation={navigation}
      headerText={title}
      people={group?.gameUsers(gameId).map((person) => ({ ...person, id: person.user_id })) ?? []}
      searchText={text}
      onSearch={setText}
      state={(group?.members.length ? group.stateOf('games') : group?.stateOf('members')) ?? 'pending'}
      onRetry={() => void group?.fetchDataForGroupScreen()}
      emptyListTx="groupDetailsMutualGameMembersScreen.noMembers"
    />
  )
})
