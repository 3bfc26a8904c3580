import { screen } from '@testing-library/react'
import { goToCommunityReviewReportScreen, goToCommunityUserOverview } from 'app/go-to'
import { navigate } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { wait } from 'app/utils/wait'
import { CommunityGeneralSettings } from './community-general-settings'
import { UserOverview } from './members/user-overview'
import { ReviewReportScreen } from './review/review-report-screen'

Object.assign(screens, {
  communityGeneralSettings: CommunityGeneralSettings,
  reviewReportScreen: ReviewReportScreen,
  userOverview: UserOverview,
})

const openWithCommunities = () => {
  const app = openApp()
  const { api } = app.rootStore.environment
  jest.spyOn(api, 'fetchCommunity').mockImplementation(async (id) => ({
    kind: 'ok',
    community: { id, name: id, description: '', img_url: '', is_deactivated: 0 },
  }))
  return { ...app, api }
}

test.each([
  ['at once', false],
  ['through a page over it', true],
])('back %s from another community’s settings, a list isn’t shown as empty while it loads', async (_, isCovered) => {
  const app = openWithCommunities()
  const load = jest.spyOn(app.api, 'fetchReviewActions').mockResolvedValue({ kind: 'ok', data: [] })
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

test('back from another user’s page, one that fails to load offers a retry', async () => {
  const app = openWithCommunities()
  const load = jest.spyOn(app.api, 'fetchUserByCommuntyId').mockImplementation(async (user_id) => ({
    kind: 'ok',
    data: {
      user_id,
      username: user_id,
      profilePicUrl: '',
      accountCreatedAt: '2025-01-01',
      friendsCountRange: '1–10',
      communityPostCount: 0,
      violationsCount: 0,
    },
  }))
  for (const userId of ['first', 'second']) {
    await app.do(() => goToCommunityUserOverview(null, { userId, communityId: 'owls' }))
    await app.do(() => wait(800)) // double presses are ignored
    screen.getAllByText(userId)
  }
  load.mockResolvedValue({ kind: 'rejected' })
  await app.do(() => app.container()?.goBack())
  screen.getByText('Try again')
})
