import { screen } from '@testing-library/react'
import { goToCommunityReviewReportScreen } from 'app/go-to'
import { navigate } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { wait } from 'app/utils/wait'
import { CommunityGeneralSettings } from './community-general-settings'
import { ReviewReportScreen } from './review/review-report-screen'

Object.assign(screens, { communityGeneralSettings: CommunityGeneralSettings, reviewReportScreen: ReviewReportScreen })

test.each([
  ['at once', false],
  ['through a page over it', true],
])('back %s from another community’s settings, a list isn’t shown as empty while it loads', async (_, isCovered) => {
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
    if (isCovered && community_id === 'first') await app.do(() => navigate('communityGeneralSettings'))
  }
  load.mockReturnValue(new Promise(() => {}))
  for (let pages = isCovered ? 2 : 1; pages; pages--) await app.do(() => app.container()?.goBack())
  expect(screen.queryByText(/0 items/)).toBeNull()
})
