import { fireEvent, screen } from '@testing-library/react'
import { goToGameConnectAutoJoinScreen } from 'app/navigators/go-to'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { GameConnectAutoJoinScreen } from './game-connect-auto-join-screen'

Object.assign(screens, { gameConnectAutoJoinScreen: GameConnectAutoJoinScreen })

test('a connected game that couldn’t be loaded is missed in words, and loaded again', async () => {
  const app = openApp()
  const { environment, gameStore, gameVerificationStore } = app.rootStore
  const load = jest.spyOn(environment.api, 'getGamesForUser').mockResolvedValue({ kind: 'server' })
  const game = { id: 'golf', name: 'Golf' }
  jest.spyOn(environment.api, 'getGames').mockResolvedValue({ kind: 'ok', games: [game] } as never)
  const joins = { kind: 'ok', events: [], communities: [] } as never
  jest.spyOn(environment.api, 'getGameDefaultJoins').mockResolvedValue(joins)
  await app.do(() => {
    gameVerificationStore.addNewVerifiedGameID('golf')
    return gameStore.getUserGames()
  })
  await app.do(() => goToGameConnectAutoJoinScreen(null))

  load.mockResolvedValue({ kind: 'ok', games: [{ id: 'mine', game_id: 'golf' }] } as never)
  fireEvent.click(await screen.findByText('Try again'))
  await screen.findByText('Golf')
})
