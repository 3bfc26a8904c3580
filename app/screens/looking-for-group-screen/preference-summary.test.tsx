import { screen } from '@testing-library/react'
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
