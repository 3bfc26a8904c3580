import { screen } from '@testing-library/react'
import { goToMatchDetailsScreen } from 'app/go-to'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { wait } from 'app/utils/wait'
import { MatchDetailsScreen } from './match-details-screen'

Object.assign(screens, { matchDetails: MatchDetailsScreen })

test('back from another match, a match that fails to load offers a retry', async () => {
  const app = openApp()
  const load = jest.spyOn(app.rootStore.environment.api, 'fetchLolMatchScoreboard')
  load.mockResolvedValue({ kind: 'ok', scoreboard: { matchInfo: { gameMode: 'Ranked' } } })
  for (const matchId of ['first', 'second']) {
    await app.do(() => goToMatchDetailsScreen(null, { userId: 'user-ben', gameId: 'league-of-legends-id', matchId }))
    await app.do(() => wait(800)) // double presses are ignored
  }
  expect(screen.queryByText('Try again')).toBeNull()
  load.mockResolvedValue({ kind: 'rejected' })
  await app.do(() => app.container()?.goBack())
  screen.getByText('Try again')
})
