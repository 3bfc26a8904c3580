import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/navigators/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { GameConnectAutoJoinScreen } from './game-connect-auto-join-screen'

Object.assign(screens, { gameConnectAutoJoinScreen: GameConnectAutoJoinScreen })

/** Golf was connected; at first it can't be loaded. */
async function openPage(communities: object[] = []) {
  const app = openApp()
  const { environment, gameStore, gameVerificationStore } = app.rootStore
  const load = jest.spyOn(environment.api, 'getGamesForUser').mockResolvedValue({ kind: 'server' })
  const game = { id: 'golf', name: 'Golf' }
  jest.spyOn(environment.api, 'getGames').mockResolvedValue({ kind: 'ok', games: [game] } as never)
  const joins = { kind: 'ok', events: [], communities } as never
  jest.spyOn(environment.api, 'getGameDefaultJoins').mockResolvedValue(joins)
  await app.do(() => {
    gameVerificationStore.addNewVerifiedGameID('golf')
    return gameStore.getUserGames()
  })
  await app.do(() => navigationPush('gameConnectAutoJoinScreen'))
  load.mockResolvedValue({ kind: 'ok', games: [{ id: 'mine', game_id: 'golf' }] } as never)
  fireEvent.click(await screen.findByText('Try again'))
}

test('a connected game that couldn’t be loaded is missed in words, and loaded again', async () => {
  await openPage()
  await screen.findByText('Golf')
})

test.each([
  ['member', 1],
  ['banned', 0],
  [undefined, 0],
])('the page says that one is in the game’s communities only if that is so: %s', async (userRole, times) => {
  await openPage([{ id: 'fairway', name: 'Fairway', userRole }])
  await screen.findByText('Fairway')
  expect(screen.queryAllByText(/^You've been added/)).toHaveLength(times)
})
