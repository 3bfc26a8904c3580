import { render } from '@testing-library/react'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { openApp, signedIn } from 'app/navigators/testing/open-app'
import { deliverLink } from 'app/platform/links/links'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { until } from 'app/utils/testing/until'
import { applySnapshot } from 'mobx-state-tree'
import { DynamicLinkHandler, handleLink } from '.'

jest.mock('app/platform/telemetry/analytics')

const mockDismissAll = jest.fn()
jest.mock('app/design-system/components/molecules/bottom-sheet', () => ({
  ...jest.requireActual('app/design-system/components/molecules/bottom-sheet'),
  useOpenSheets: () => ({ dismissAll: mockDismissAll }),
}))

let now = 0
let app: ReturnType<typeof openApp>
let recordMetric: jest.SpyInstance

const open = (state?: Parameters<typeof openApp>[0]) => {
  app = openApp(state)
  recordMetric = jest.spyOn(app.rootStore.environment.api, 'recordMetric').mockResolvedValue({ kind: 'ok' })
}

beforeEach(() => {
  jest.clearAllMocks()
  now += 1000
  jest.spyOn(performance, 'now').mockImplementation(() => now)
})

const follow = async (link: string) => {
  await app.do(() => handleLink(link, app.container(), app.rootStore))
  return app.getPages().slice(1)
}

const HOME = 'homeStack::Home Drawer::Home Tabs::Home Tab'
const community = `${HOME}::communityNav::communityScreen`

test.each([
  ['userProfile&userId=u1', [`${HOME}::userProfileNavigator::userProfileScreen`]],
  ['community&communityId=c1', [community]],
  ['communityMedia&communityId=c1&mediaId=m1', [community, 'commentsScreen']],
  ['communityMedia&communityId=c1&eventId=e1&mediaId=m1', [community, 'commentsScreen', 'eventDetailsScreen']],
  ['userActivity&userId=u1&activityId=a1', [`${HOME}::userProfileNavigator::userProfileScreen`, 'commentsScreen']],
  ['groupMedia&groupId=g1&mediaId=m1', [`${HOME}::groupScreen`, 'commentsScreen']],
  ['eventMedia&eventId=e1&mediaId=m1', ['eventDetailsScreen', 'commentsScreen']],
  ['communityEvent&eventId=e%3A1', ['eventDetailsScreen']],
  ['manageAccount', ['settingsStack::manageAccountScreen']],
  ['communityEvent&eventId=', []],
  ['userProfile&userId=%2e%2E', []],
  ['userProfile&userId=%E0%A4%A', []],
  ['somethingNew&userId=u1', []],
])('pages opened by linkType=%s', async (link, pages) => {
  open()
  expect(await follow(`com.tolva://open?linkType=${link}`)).toEqual(pages)
})

test.each([
  ['the user’s own sign-on', 'own', 60_000, true],
  ['somebody else’s', 'theirs', 60_000, false],
  ['one that was given up', 'own', -1, false],
])('a link connects a game account only after the user’s own sign-on: %s (%s)', async (_, state, time, isConnected) => {
  const gameVerificationStore = { currentGameID: 'valorant-id', signOnState: 'own', signOnEndsAt: Date.now() + time }
  open({ ...signedIn, gameVerificationStore })
  const { api } = app.rootStore.environment
  const claim = jest
    .spyOn(api, 'claimUserGameAuthorization')
    .mockResolvedValue({ kind: 'ok', data: { id: 'a', user_id: 'u' } as never })
  const verify = jest.spyOn(api, 'verifyRiotGame').mockResolvedValue({ kind: 'ok' })
  await follow(`com.tolva://oauth?access_token=a%2Bb&code=c&state=${state}`)
  await follow(`com.tolva://open?linkType=gameAuth&claim_code=code&state=${state}`)
  expect([claim.mock.calls, verify.mock.calls]).toEqual(
    isConnected ? [[['code']], [['a%2Bb', 'valorant-id']]] : [[], []],
  )
  expect(app.getPages().slice(1)).toEqual(isConnected ? ['gameConnectAutoJoinScreen'] : [])
})

test('a link’s token is never sent to analytics', async () => {
  open()
  await follow('com.tolva://oauth?access_token=a%2Bb&code=c')
  const url = 'com.tolva://oauth?access_token=&code='
  expect(recordMetric.mock.calls).toEqual([['HandleDynamicLink', { dynamicLink: url }]])
  expect(trackHeapEvent).toHaveBeenCalledWith({ name: 'dynamic-link-handled', payload: { url } })
})

test('a link opened before sign-in is saved, unless it belongs to a sign-on page', async () => {
  open({})
  const link = 'com.tolva://open?linkType=connectCode&code=1234'
  expect(await follow(link)).toEqual([])
  for (const address of ['com.tolva://', 'com.tolva://tolva/', 'https://tolva.example/'])
    expect(await follow(`${address}oauth?access_token=secret`)).toEqual([])
  expect(app.rootStore.navigationStore.dynamicLinkUrl).toBe(link)
  const url = 'com.tolva://open?linkType=connectCode&code='
  expect(trackHeapEvent).toHaveBeenCalledWith({ name: 'dynamic-link-saved-to-store', payload: { url } })
})

test('during onboarding a link can connect games; other links wait for its end', async () => {
  open({})
  await app.do(() => applySnapshot(app.rootStore.userStore, signedIn.userStore))
  const connect = jest.spyOn(app.rootStore.environment.api, 'gameConnectScanCode').mockResolvedValue({ kind: 'server' })
  const profile = 'com.tolva://open?linkType=userProfile&userId=u1'
  await follow(profile)
  await follow('com.tolva://open?linkType=connectCode&code=1234')
  await until(() => connect.mock.calls.length > 0)
  expect(connect).toHaveBeenCalledWith('1234')
  expect(app.rootStore.navigationStore.dynamicLinkUrl).toBe(profile)
})

test('a link closes open sheets only if it opens a page', async () => {
  open()
  render(
    <RootStoreProvider value={app.rootStore}>
      <DynamicLinkHandler navigationRef={{ current: app.container() }} />
    </RootStoreProvider>,
  )
  await app.do(() => deliverLink('com.tolva://open?linkType=userProfile&userId='))
  expect(mockDismissAll).not.toHaveBeenCalled()
  await app.do(() => deliverLink('com.tolva://open?linkType=userProfile&userId=u1'))
  expect(mockDismissAll).toHaveBeenCalledTimes(1)
})
