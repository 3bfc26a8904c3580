import { act, screen } from '@testing-library/react'
import { navigationPush } from 'app/go-to/navigate'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { Stats } from './stats'

test('while the server is down, statistics are requested less and less often', async () => {
  jest.useFakeTimers()
  screens.eventDetailsScreen = () => {
    useScreenModel('UserProfile', 'user-ben')
    return <Stats />
  }
  const app = openApp()
  const { environment, gameStore } = app.rootStore
  jest.spyOn(gameStore, 'getUserGames').mockResolvedValue(undefined)
  jest.spyOn(environment.api, 'fetchStatsCardUI').mockResolvedValue({ kind: 'server' })
  const ask = jest.spyOn(environment.api, 'fetchUserStats').mockResolvedValue({ kind: 'server' })
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  for (let seconds = 0; seconds < 60; seconds++) await act(() => jest.advanceTimersByTimeAsync(1000))
  screen.getByText('Try again')
  expect(ask).toHaveBeenCalledTimes(5)
})
