import { fireEvent, screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { GameConnectAutoJoinScreen } from './game-connect-auto-join-screen'

Object.assign(screens, { gameConnectAutoJoinScreen: GameConnectAutoJoinScreen })

/** Opens the page after golf was connected, and retries after a failed first load. */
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

test('a connected game that failed to load can be retried', async () => {
  await openPage()
  await screen.findByText('Golf')
})

test.each([
  ['member', 1],
  ['banned', 0],
  [undefined, 0],
])('only members read that they’ve been added to the game’s communities: %s', async (userRole, times) => {
  await openPage([{ id: 'fairway', name: 'Fairway', userRole }])
  await screen.findByText('Fairway')
  expect(screen.queryAllByText(/^You've been added/)).toHaveLength(times)
})
