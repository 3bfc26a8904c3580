import { fetchRemoteFlags } from 'app/platform/flags/remote-flags'
import { ACCEPTED_DOMAINS } from '../records/text-entities/links'
import { FeatureFlagStoreModel } from './feature-flag-store'

jest.mock('app/platform/flags/remote-flags', () => ({ fetchRemoteFlags: jest.fn() }))
const service = jest.mocked(fetchRemoteFlags)

test.each([
  ['["a.org","b.org"]', ['a.org', 'b.org']],
  ['"a.org"', ACCEPTED_DOMAINS],
  ['[1]', ACCEPTED_DOMAINS],
  ['a.org', ACCEPTED_DOMAINS],
  ['', ACCEPTED_DOMAINS],
])('the flag %s accepts links to %j', (text, domains) => {
  const store = FeatureFlagStoreModel.create({ featureFlags: { acceptedLinkDomains: text } })
  expect(store.acceptedLinkDomains()).toEqual(domains)
})

test('saved flags stay until the service responds, and go if it no longer has them', async () => {
  const store = FeatureFlagStoreModel.create({ featureFlags: { old: 'true', leaderboardResultsLimit: '100' } })
  service.mockRejectedValueOnce(new Error('no connection'))
  await expect(store.fetchRemoteConfig()).rejects.toThrow()
  expect(store.getFeatureFlagBoolean('old')).toBe(true)

  service.mockResolvedValueOnce({ fresh: 'TRUE', leaderboardResultsLimit: '20 or so' })
  await store.fetchRemoteConfig()
  expect(store.getFeatureFlag('old')).toBeUndefined()
  expect(store.getFeatureFlagBoolean('fresh')).toBe(false)
  expect(store.getFeatureFlagNumber('leaderboardResultsLimit')).toBe(20)
})

test('a sign-out clears the flags, but doesn’t end maintenance', () => {
  const store = FeatureFlagStoreModel.create({ featureFlags: { old: 'true' } })
  store.setFirestoreData({ undergoingMaintenance: true, undergoingMaintenanceSandbox: true })
  store.setFirestoreData({ undergoingMaintenance: 'no' })
  store.clearUserData()
  expect(store.getFeatureFlag('old')).toBeUndefined()
  expect(store.isUndergoingMaintenance).toBe(true)
})

test('after a sign-in, flags load even if the first request is lost', async () => {
  const store = FeatureFlagStoreModel.create()
  service.mockRejectedValueOnce(new Error('no connection')).mockResolvedValueOnce({ fresh: 'true' })
  await store.loadForUser()
  expect(store.getFeatureFlagBoolean('fresh')).toBe(true)
})
