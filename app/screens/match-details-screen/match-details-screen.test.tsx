import { screen } from '@testing-library/react'
import { goToMatchDetailsScreen } from 'app/go-to'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { wait } from 'app/utils/wait'
import { MatchDetailsScreen } from './match-details-screen'

Object.assign(screens, { matchDetails: MatchDetailsScreen })

test.each([
  ['fails to load', { kind: 'rejected' }],
  ['comes without details', { kind: 'ok', scoreboard: {} }],
] as const)('back from another match, a match that %s offers a retry', async (_, answer) => {
  const app = openApp()
  const load = jest.spyOn(app.rootStore.environment.api, 'fetchLolMatchScoreboard')
  load.mockResolvedValue({ kind: 'ok', scoreboard: { matchInfo: { gameMode: 'Ranked' } } })
  for (const matchId of ['first', 'second']) {
    await app.do(() => goToMatchDetailsScreen(null, { userId: 'user-ben', gameId: 'league-of-legends-id', matchId }))
    await app.do(() => wait(800)) // double presses are ignored
  }
  expect(screen.queryByText('Try again')).toBeNull()
  load.mockResolvedValue(answer)
  await app.do(() => app.container()?.goBack())
  screen.getByText('Try again')
})
