import { showAlert } from 'app/platform/overlays/dialogs'
import { showFailure } from './show-failure'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))

const words = { TooManyRequests: 'errors.TooManyRequests', conflict: 'errors.USERNAME_TAKEN' } as const

test.each([
  ['a stale answer', { kind: 'stale' }, undefined],
  ['a success', { kind: 'ok' }, undefined],
  ['nothing asked', undefined, undefined],
  ['a failure', { kind: 'server' }, 'Something went wrong. Please try again.'],
  ['a kind with words', { kind: 'conflict', code: 'Other' }, 'Sorry that username is taken. Please try again.'],
  [
    'a code with words',
    { kind: 'conflict', code: 'TooManyRequests' },
    'Too many requests sent. Try again momentarily.',
  ],
  ['a right that is lost', { kind: 'forbidden', code: 'NotAuthorized' }, 'You may not do this here, or no longer.'],
])('%s', (_, result, title) => {
  jest.mocked(showAlert).mockClear()
  showFailure(result, words)
  expect(jest.mocked(showAlert).mock.calls.map(([said]) => said)).toEqual(title ? [title] : [])
})
