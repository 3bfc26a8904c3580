import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const source = 'community-screen'

const app = storesForEachTest('ana', 'full')
beforeEach(async () => {
  await until(() => app.stores.communityStore.userCommunities.length > 0)
})

const answer = async (work: Promise<{ kind: string }>) => (await work).kind

test('a private community can be joined only with its code or an e-mailed one', async () => {
  const { communityStore: store } = app.stores
  expect(await answer(store.submitCommunityCode('the-crypt', 'WRONG1'))).toBe('bad-request')
  expect(await answer(store.joinCommunity('the-crypt', { source }))).toBe('forbidden')
  expect(await answer(store.joinCommunity('the-crypt', { code: 'crypt1', source }))).toBe('ok')
  await until(() => store.hasJoinedCommunity('the-crypt'))

  expect(await answer(store.communityVerifyEmailCode('fjord-university', '123456'))).toBe('bad-request')
  expect(await answer(store.communityVerifyEmail('fjord-university', 'ana@elsewhere.example'))).toBe('bad-request')
  expect(await answer(store.communityVerifyEmail('fjord-university', 'ana@fjord.example'))).toBe('ok')
  const [mail] = await app.local.mails()
  expect(await answer(store.joinCommunity('fjord-university', { code: mail?.code, source }))).toBe('ok')
})

test('an invitation to a community works only for the invited user', async () => {
  const { communityStore } = app.stores
  const ben = await app.signInElsewhere('ben')
  await communityStore.inviteFriendsToCommunity('healers-union', ['user-ben'])
  await ben.notificationsStore.getNotificationsActions()
  const invite = [...ben.notificationsStore.actions.values()].find(({ payload }) => payload.community_invite_id)
  const id = invite?.payload.community_invite_id ?? ''
  const accept = (store: typeof communityStore) =>
    answer(store.acceptCommunityInvite(id, { communityId: 'healers-union', source }))
  const stranger = await app.signInElsewhere('root')
  expect(await accept(stranger.communityStore)).toBe('not-found')
  expect(await accept(ben.communityStore)).toBe('ok')
  expect(ben.communityStore.hasJoinedCommunity('healers-union')).toBe(true)
})

test('a community for adults can be joined only with a verified age', async () => {
  const { communityStore, environment } = app.stores
  const join = () => answer(communityStore.joinCommunity('last-orders', { source }))
  const status = async () => {
    const community = await communityStore.getCommunity('last-orders')
    await community?.fetchAgeVerificationStatus()
    return community?.min_age_status
  }
  expect([await status(), await join()]).toEqual(['unverified', 'forbidden'])
  await environment.api.verifyAge('7/4/2015')
  expect([await status(), await join()]).toEqual(['not-eligible', 'forbidden'])
  await environment.api.verifyAge('7/4/1990')
  expect([await status(), await join()]).toEqual(['verified', 'ok'])
})

test('the user’s communities are loaded again if the first request fails', async () => {
  const { communityStore } = app.stores
  communityStore.clearUserData()
  await app.local.fail({ method: 'GET', path: '/users/*/communities', status: 500 })
  await communityStore.loadForUser()
  expect(communityStore.hasJoinedCommunity('night-owls')).toBe(false)
  await until(() => communityStore.hasJoinedCommunity('night-owls'))
})

test('a late list of communities doesn’t bring back one that the user left', async () => {
  const { communityStore } = app.stores
  await app.local.fail({ method: 'GET', path: '/users/user-ana/communities', delayMs: 300 })
  const older = communityStore.fetchUserCommunities()
  await until(async () => (await app.askedBy('GET', '/users/user-ana/communities')).length > 1)
  await communityStore.leaveCommunity('night-owls')
  await until(() => !communityStore.hasJoinedCommunity('night-owls'))
  await older
  expect(communityStore.hasJoinedCommunity('night-owls')).toBe(false)
})

test('simultaneous requests load a community once, and a new record keeps its rules', async () => {
  const { communityStore } = app.stores
  const [one, other] = await Promise.all([
    communityStore.getCommunity('the-crypt'),
    communityStore.getCommunity('the-crypt'),
  ])
  expect(one).toBe(other)
  expect(await app.askedBy('GET', '/communities/the-crypt')).toHaveLength(1)

  await one?.fetchRules()
  communityStore.addCommunity({ id: 'the-crypt', name: 'The Crypt', description: '', img_url: '', is_deactivated: 0 })
  expect(one?.rules.map(({ title }) => title)).toContain('Bring your own torch')
})

test('a community that the user left disappears, even if the list fails to load at first', async () => {
  const { communityStore } = app.stores
  await app.local.fail({ method: 'GET', path: '/users/user-ana/communities', status: 500 })
  await communityStore.leaveCommunity('night-owls')
  await until(() => !communityStore.hasJoinedCommunity('night-owls'))
})

test('a loaded list of communities, groups or friends shows no error if a reload fails, even if it is empty', async () => {
  const { communityStore, friendsStore, groupStore } = app.stores
  await Promise.all([groupStore.getUserGroups(), friendsStore.getFriends()])
  for (const path of ['/users/*/communities', '/groups', '/friends'])
    await app.local.fail({ method: 'GET', path, status: 500 })
  await Promise.all([communityStore.fetchUserCommunities(), groupStore.getUserGroups(), friendsStore.getFriends()])
  expect([communityStore.communitiesState, groupStore.groupsState, friendsStore.friendsState]).toEqual([
    'done',
    'done',
    'done',
  ])
})
