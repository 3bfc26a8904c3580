import { act, renderHook } from '@testing-library/react'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { startStores } from 'app/models/testing/start-stores'
import { showAlert } from 'app/platform/overlays/dialogs'
import { until } from 'app/utils/testing/until'
import type { IDScan } from './id-scanner.types'
import { useVerifyAge } from './use-verify-age'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))
let mockScan: (found?: IDScan[]) => Promise<boolean>
jest.mock('./id-scanner', () => ({
  useIDScanner: (onScan: typeof mockScan) => {
    mockScan = onScan
    return {}
  },
}))

const dateOfBirth = { day: 4, month: 7, year: 1990 }
const child = { ...dateOfBirth, year: 2020 }

test.each([
  ['a readable document', [{ isExpired: false, dateOfBirth }], undefined, ['7/4/1990']],
  [
    'one of somebody too young',
    [{ isExpired: false, dateOfBirth: child }],
    'By this birthday you’re under 21',
    ['7/4/2020'],
  ],
  ['an expired one', [{ isExpired: true, dateOfBirth }], 'This ID is expired', []],
  ['one without the day', [{ isExpired: false, dateOfBirth: { month: 7, year: 1990 } }], 'This ID can’t be read', []],
  ['no document at all', [], undefined, []],
  ['a phone without a scanner', undefined, 'Something went wrong. Please try again.', []],
])('age verification with %s', async (_, found, says, sends) => {
  const app = await startStores()
  await app.signIn('ana')
  jest.mocked(showAlert).mockClear()
  renderHook(useVerifyAge, {
    wrapper: ({ children }) => <RootStoreProvider value={app.stores}>{children}</RootStoreProvider>,
  })
  await act(async () => void (await mockScan(found)))

  await until(() => jest.mocked(showAlert).mock.lastCall?.[0] === says)
  const sent = (await app.local.requests()).filter(({ method, path }) => method === 'POST' && /age-/.test(path))
  expect(sent.map(({ body }) => (body as { birthday: string }).birthday)).toEqual(sends)
  await app.stop()
})
