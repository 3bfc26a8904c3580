import { renderHook, waitFor } from '@testing-library/react'
import { navigate } from 'app/go-to/navigate'
import { RootNavigation } from 'app/go-to/root-navigation'
import { NAVIGATION_SHOULD_RESTORE_KEY } from 'app/models/auth-store/bundle-update'
import { trackHeapEvent, trackScreenView } from 'app/platform/telemetry/analytics'
import { useNavigationPersistence } from './navigation-persistence'
import { openApp, signedIn } from './testing/open-app'

jest.mock('app/platform/telemetry/analytics', () => ({
  ...jest.createMockFromModule<object>('app/platform/telemetry/analytics'),
  trackScreenView: jest.fn(), // in browsers all these functions are one, which failed requests call too
}))
beforeEach(() => jest.clearAllMocks())

const KEY = 'NAVIGATION_STATE'
const place = { index: 0, routes: [{ name: 'alertScreen', key: 'a' }] }

const start = async (
  saved: Record<string, unknown>,
  broken: { load?: boolean; save?: boolean } = {},
  isAlwaysRestored = false,
) => {
  const storage = {
    load: async (key: string) => {
      if (broken.load) throw new Error('unreadable')
      return saved[key] ?? null
    },
    save: async (key: string, value: unknown) => {
      if (!broken.save) saved[key] = value
      return !broken.save
    },
  }
  const { result } = renderHook(() => useNavigationPersistence(storage, KEY, isAlwaysRestored))
  expect(result.current.hasCheckedNavigationRestore).toBe(false)
  await waitFor(() => expect(result.current.hasCheckedNavigationRestore).toBe(true))
  return result.current
}

test.each([
  ['an update was installed', 'true', place],
  ['the app was simply closed', 'false', undefined],
  ['it is the first start', undefined, undefined],
])('the last page is restored only after an update: %s', async (_, flag, expected) => {
  const saved = { [KEY]: place, [NAVIGATION_SHOULD_RESTORE_KEY]: flag }
  expect((await start(saved)).initialNavigationState).toEqual(expected)
  expect(saved[NAVIGATION_SHOULD_RESTORE_KEY]).toBe('false')
})

test('an update restores a page deep in a nested stack', async () => {
  const before = openApp()
  await before.do(() => navigate('settingsStack', { screen: 'gamesStack', params: { screen: 'addGamesScreen' } }))
  await before.do(() => before.container()?.navigate('gameVerificationScreen'))
  const pages = before.getPages()
  const saved = { [KEY]: RootNavigation.getRootState(), [NAVIGATION_SHOULD_RESTORE_KEY]: 'true' }
  before.unmount()
  const after = openApp(signedIn, (await start(saved)).initialNavigationState)
  await after.do(() => {})
  expect(after.getPages()).toEqual(pages)
  expect(pages.at(-1)).toBe('settingsStack::gamesStack::gameVerificationScreen')
})

test('during development, every start restores the last page', async () => {
  expect((await start({ [KEY]: place }, {}, true)).initialNavigationState).toEqual(place)
})

test.each([{ load: true }, { save: true }])('starts at the beginning when the storage fails: %j', async (broken) => {
  const saved = { [KEY]: place, [NAVIGATION_SHOULD_RESTORE_KEY]: 'true' }
  expect((await start(saved, broken)).initialNavigationState).toBeUndefined()
  expect(saved[NAVIGATION_SHOULD_RESTORE_KEY]).toBe('true')
  expect(trackHeapEvent).toHaveBeenCalledWith('navigation-state-restore-error')
})

test('saves every step without secrets, and counts a page once', async () => {
  const saved: Record<string, unknown> = {}
  const { onNavigationStateChange } = await start(saved)
  const step = (params: object) =>
    onNavigationStateChange({ ...place, routes: [{ name: 'communityRules', key: 'r', params }] } as never)
  step({ communityId: 'c1' })
  step({ communityId: 'c1', code: 'OPEN-SESAME', onJoinCommunity: () => {} })
  expect(saved[KEY]).toEqual({
    index: 0,
    routes: [{ name: 'communityRules', key: 'r', params: { communityId: 'c1' } }],
  })
  expect(jest.mocked(trackScreenView).mock.calls).toEqual([['communityRules']])
})
