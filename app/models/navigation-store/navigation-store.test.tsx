import { act, render, screen } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { Environment } from '../environment'
import { RootStoreModel } from '../root-store/root-store'

const create = () => RootStoreModel.create({}, new Environment()).navigationStore

test('each screen has a model of its own for as long as it is open', () => {
  const store = create()
  const first = store.getOrCreateUserProfileScreen('key-1', 'user-ben')
  const second = store.getOrCreateUserProfileScreen('key-2', 'user-ben')
  expect(store.getOrCreateUserProfileScreen('key-1', 'user-cara')).toBe(first)
  store.removeUserProfileScreen('key-1')
  expect(store.getUserProfileScreenFromKey('key-1')).toBeUndefined()
  expect(store.getUserProfileScreenFromKey('key-2')).toBe(second)
})

test('creating a model during a render, or dropping it at a sign-out, causes no React errors', () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {})
  const store = create()
  store.setIsNavigationReady(true)
  const Header = observer(() => <p>{store.getGroupScreenFromKey('key')?.groupId}</p>)
  const Group = observer(() => {
    const isRefreshing = store.groupScreenNeedsRefresh
    store.getOrCreateGroupScreen('key', isRefreshing ? 'g2' : 'g1')
    return <Header />
  })
  render(<Group />)
  screen.getByText('g1')
  act(() => store.clearUserData())
  act(() => store.setGroupScreenNeedsRefresh(true))
  expect(complaints).not.toHaveBeenCalled()
  expect(store).toMatchObject({ showAuthFlow: true, isNavigationReady: true })
})

test.each([
  ['match-details', { game_id: 'g', user_id: 'u', match_stats_id: 'm' }, 'getMatchDetailsDynamicLink', ['g', 'u', 'm']],
  ['community-media', { community_id: 'c', media_id: 'm' }, 'getCommunityMediaDynamicLink', ['c', 'm']],
] as const)('a link to a %s is null after a failure', async (share_type, data, endpoint, values) => {
  const store = create()
  const ask = jest.spyOn(store.environment.api, endpoint)
  ask.mockResolvedValueOnce({ kind: 'ok', data: { link: 'https://tolva.test/x' } })
  expect(await store.getDynamicLinkForShareObject({ share_type, data })).toBe('https://tolva.test/x')
  expect(ask).toHaveBeenCalledWith(...values)
  ask.mockResolvedValueOnce({ kind: 'server' })
  expect(await store.getDynamicLinkForShareObject({ share_type, data })).toBeNull()
  expect(await store.getDynamicLinkForShareObject({ share_type: 'youtube', data })).toBeNull()
})
