import { act, fireEvent, render, screen } from '@testing-library/react'
import { Text } from 'app/design-system/components/atoms/text'
import { ConfirmationModalProvider, withConfirmationModal } from './confirmation-modal'

const Menu = withConfirmationModal(({ showConfirmationModal }) => (
  <>
    <Text text="Save" onPress={() => showConfirmationModal({ icon: 'checkLine', tx: 'eventsScreen.eventSaved' })} />
    <Text text="Invite" onPress={() => showConfirmationModal({ icon: 'checkLine', text: 'Invitation sent' })} />
  </>
))

test('a second confirmation replaces the first and shows for its full time', () => {
  jest.useFakeTimers()
  render(
    <ConfirmationModalProvider>
      <Menu />
    </ConfirmationModalProvider>,
  )
  const after = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds))
    return screen.queryByRole('status', { hidden: true })?.textContent
  }
  fireEvent.click(screen.getByText('Save'))
  expect(after(2000)).toBe('Event Saved')
  fireEvent.click(screen.getByText('Invite'))
  expect(after(2999)).toBe('Invitation sent')
  expect(after(1)).toBeUndefined()
  jest.useRealTimers()
})
