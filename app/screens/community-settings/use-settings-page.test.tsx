import { screen } from '@testing-library/react'
import { goToCommunityReviewReportScreen } from 'app/go-to'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { wait } from 'app/utils/wait'
import { ReviewReportScreen } from './review/review-report-screen'

Object.assign(screens, { reviewReportScreen: ReviewReportScreen })

test('back from another community’s settings, a list isn’t shown as empty while it loads', async () => {
  const app = openApp()
  const { api } = app.rootStore.environment
  jest.spyOn(api, 'fetchCommunity').mockImplementation(async (id) => ({
    kind: 'ok',
    community: { id, name: id, description: '', img_url: '', is_deactivated: 0 },
  }))
  const load = jest.spyOn(api, 'fetchReviewActions').mockResolvedValue({ kind: 'ok', data: [] })
  for (const community_id of ['first', 'second']) {
    await app.do(() => goToCommunityReviewReportScreen(null, { community_id }))
    await app.do(() => wait(800)) // double presses are ignored
    screen.getAllByText(/0 items/)
  }
  load.mockReturnValue(new Promise(() => {}))
  await app.do(() => app.container()?.goBack())
  expect(screen.queryByText(/0 items/)).toBeNull()
})
