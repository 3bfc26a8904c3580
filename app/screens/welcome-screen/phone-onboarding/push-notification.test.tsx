import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Environment } from 'app/models/environment'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { PushNotification } from './push-notification'

jest.mock('app/platform/telemetry/crash-reports')
jest.mock('app/platform/notifications/push', () => ({
  askPushPermission: async () => ({}),
  getPushToken: () => Promise.reject(new Error('SERVICE_NOT_AVAILABLE')),
}))

test('onboarding continues on a device that gets no push token', async () => {
  const goOn = jest.fn()
  render(
    <RootStoreProvider value={RootStoreModel.create({}, new Environment())}>
      <PushNotification goOn={goOn} />
    </RootStoreProvider>,
  )
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }))
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1))
})
