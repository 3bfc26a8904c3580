import { render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { AppProviders } from './app-providers'
import { Environment } from './models/environment'
import { RootStoreModel } from './models/root-store/root-store'
import { useBottomSheetContext } from './services/bottom-sheet-context'

jest.unmock('app/lazy/lazy')
function mockFailure(): never {
  throw new Error('broken')
}
jest.mock('./services/overlay-handler', () => ({ OverlayHandler: mockFailure }))
jest.mock('./services/popup-handler', () => ({ PopupHandler: mockFailure }))
jest.mock('./services/in-app-notification/in-app-notification', () => ({ InAppNotification: mockFailure }))

test('crashing overlay hosts and sheet content leave pages intact', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const Page = () => {
    const { openSheet } = useBottomSheetContext()
    return (
      <Text onPress={() => openSheet({ content: mockFailure, props: {}, accessibilityLabel: 'Broken' })}>Home</Text>
    )
  }
  const rootStore = RootStoreModel.create({}, new Environment())
  render(
    <AppProviders rootStore={rootStore} navigationRef={{ current: null }}>
      <Page />
    </AppProviders>,
  )
  screen.getByText('Home').click()
  await screen.findByText('Something went wrong. Please try again.')
  screen.getByText('Home')
})
