import { goGameVerificationScreen } from 'app/go-to/settings'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { until } from 'app/utils/testing/until'
import { SignupAddGamesScreen } from './signup-add-games-screen'

Object.assign(screens, { addGamesScreen: SignupAddGamesScreen })

test('a game connected elsewhere shows on return, even if the first request fails', async () => {
  const app = openApp()
  const { environment, gameStore } = app.rootStore
  const games = [{ id: 'golf', name: 'Golf' }]
  jest.spyOn(environment.api, 'getGames').mockResolvedValue({ kind: 'ok', games } as never)
  const load = jest.spyOn(environment.api, 'getGamesForUser').mockResolvedValue({ kind: 'ok', games: [] })
  await app.do(() => goGameVerificationScreen(null))
  await app.do(() => until(() => gameStore.userGamesState === 'done'))

  const connected = { kind: 'ok', games: [{ game_id: 'golf' }] } as never
  load.mockResolvedValue(connected).mockResolvedValueOnce({ kind: 'server' })
  await app.do(() => {
    reportReconnect()
    return until(() => gameStore.verifiedGameArray.includes('golf'))
  })
})

test('if the session has expired, the page leaves no request pending that would block the next user’s', async () => {
  const app = openApp()
  const { environment, gameStore, userStore } = app.rootStore
  jest.spyOn(environment.api, 'getPlatforms').mockResolvedValue({ kind: 'unauthorized' })
  await app.do(() => goGameVerificationScreen(null))
  await app.do(() => until(() => !userStore.id && !userStore.signingOut))
  expect(gameStore.userGamesState).toBeUndefined()
})
