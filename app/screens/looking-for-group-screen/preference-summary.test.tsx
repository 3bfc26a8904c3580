import { act, screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { PreferencesLoading } from '../lfg-preferences/preferences-loading'
import { PreferenceSummary } from './preference-summary'

test.each([<PreferenceSummary key={1} onChange={() => {}} />, <PreferencesLoading key={2} />])(
  'preferences whose request is lost load again until the server responds',
  async (part) => {
    screens.eventDetailsScreen = () => part
    const app = openApp()
    const { environment, gameStore } = app.rootStore
    jest
      .spyOn(environment.api, 'getMatchupPreferencesForGame')
      .mockResolvedValueOnce({ kind: 'cannot-connect', temporary: true })
      .mockResolvedValue({ kind: 'ok', game_preferences: {} })
    await app.do(() => gameStore.fetchGamePreferences(''))
    await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
    screen.getByText('Try again')
    await screen.findByText(/Your preferences|select a game/, {}, { timeout: 10_000 })
  },
)

test('known preferences that fail to reload are requested again, less and less often', async () => {
  screens.eventDetailsScreen = () => <PreferenceSummary />
  const app = openApp()
  const { environment, gameStore } = app.rootStore
  const ask = jest
    .spyOn(environment.api, 'getMatchupPreferencesForGame')
    .mockResolvedValueOnce({ kind: 'ok', game_preferences: {} })
    .mockResolvedValue({ kind: 'server' })
  for (const _ of [1, 2]) await app.do(() => gameStore.fetchGamePreferences(''))
  jest.useFakeTimers()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  for (let seconds = 0; seconds < 30; seconds++) await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(ask).toHaveBeenCalledTimes(5)
})
