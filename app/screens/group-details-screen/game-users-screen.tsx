import { translate } from 'app/i18n/translate'
import type { ScreenProps } from 'app/navigators/routes'
import { GamePlayers } from './game-players'

/** Opened from the group's own page. */
export const GameUsersScreen = ({ route, navigation }: ScreenProps<'gameUsersScreen'>) => {
  const { gameName, ...game } = route.params
  return (
    <GamePlayers {...game} navigation={navigation} title={translate('gameUsersScreen.gamePlayers', { gameName })} />
  )
}
