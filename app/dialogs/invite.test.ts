import { showAlert } from 'app/platform/overlays/dialogs'
import { inviteBySMS } from './invite'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))
jest.mock('app/platform/links/links', () => ({ openOutside: async () => Promise.reject(new Error('No app for it')) }))

test('an alert shows if there is no messaging app', async () => {
  await inviteBySMS()
  expect(showAlert).toHaveBeenCalledTimes(1)
})
