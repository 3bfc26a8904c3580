import { fetchAndActivate } from '@react-native-firebase/remote-config'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { wait } from 'app/utils/wait'
import { types } from 'mobx-state-tree'
import { FeatureFlagStoreModel } from '../feature-flag-store/feature-flag-store'
import { tellStores } from './lifecycle'

const mockService = { settings: {}, fetchTimeMillis: 0 }
jest.mock('@react-native-firebase/remote-config', () => ({
  getRemoteConfig: () => mockService,
  fetchAndActivate: jest.fn(),
}))
jest.mock('app/config/build-config', () => ({
  ...jest.requireActual('app/config/build-config'),
  FIREBASE: { apiKey: 'key' },
}))
jest.mock('app/platform/flags/remote-flags', () => jest.requireActual('app/platform/flags/remote-flags.ts')) // the phones'
jest.mock('app/platform/telemetry/crash-reports')

test.each([
  ['no crash', 'without a network', 'failure', 1],
  ['no crash', 'because of too many requests', 'throttled', 1],
  ['a fault', 'on a phone that has never received a response', 'failure', -1],
  ['a fault', 'for another reason', 'unknown', 1],
])('%s is reported when flags fail to load %s', async (outcome, _, code, lastAnswer) => {
  jest.mocked(recordError).mockClear()
  mockService.fetchTimeMillis = lastAnswer
  const failure = Object.assign(new Error(code), { code: `remote-config/${code}` })
  jest.mocked(fetchAndActivate).mockRejectedValue(failure)
  const stores = types.model({ featureFlagStore: types.optional(FeatureFlagStoreModel, {}) }).create()
  tellStores(stores, 'afterReturn')
  await wait(0)
  expect(recordError).toHaveBeenCalledTimes(outcome === 'a fault' ? 1 : 0)
})
