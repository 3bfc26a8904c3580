import { goToGroupScreen } from 'app/go-to'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { until } from 'app/utils/testing/until'
import { useGroupPage } from './use-group-page'

const poster = { user_id: 'user-ben', name: 'ben', imgUrl: '' }
const post = { commenting_disabled: 0, is_public: 1, archived: 0, poster }
/** All posts of a small group. */
const feedOf = (...ids: string[]) =>
  ({ kind: 'ok', data: { feed: ids.map((id) => ({ ...post, id })), pagination: { isEndOfFeed: true } } }) as never

test('after a failed pull, a small group’s new posts still show on return', async () => {
  const app = openApp()
  const { environment, navigationStore } = app.rootStore
  const load = jest.spyOn(environment.api, 'fetchGroupActivityFeed').mockResolvedValue(feedOf('old'))
  Object.assign(screens, { groupScreen: () => void useGroupPage('squad', { goBack() {} }) })
  await app.do(() => goToGroupScreen(null, { groupId: 'squad' }))
  const [page] = navigationStore.groupScreens.values()
  await app.do(() => page?.fetchGroupActivityFeed())
  load.mockResolvedValue(feedOf('new', 'old')).mockResolvedValueOnce({ kind: 'server' })
  await app.do(() => page?.refreshGroupActivityFeed())

  await app.do(() => {
    reportReconnect()
    return until(() => page?.groupFeed.map(({ id }) => id).join() === 'new,old')
  })
})
