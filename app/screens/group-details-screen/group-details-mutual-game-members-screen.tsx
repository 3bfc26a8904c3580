import type { ScreenProps } from 'app/navigators/routes'
import { GamePlayers } from './game-players'

/** Opened from the group's details. */
export const GroupDetailsMutualGameMembersScreen = ({
  route,
  navigation,
}: ScreenProps<'groupDetailsMutualGameMembersScreen'>) => {
  const { gameName, ...game } = route.params
  return <GamePlayers {...game} navigation={navigation} title={gameName.toUpperCase()} />
}
