import { act, render } from '@testing-library/react'
import { finishForSignOut } from 'app/utils/before-sign-out'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { InAppNotificationProvider, withInAppNotification } from '.'
import type { InAppNotificationOptions } from './in-app-notification'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const insets = { top: 0, right: 0, bottom: 0, left: 0 }

function mount() {
  let show = (_: InAppNotificationOptions) => {}
  const Screen = withInAppNotification(({ showInAppNotification }) => {
    show = showInAppNotification
    return null
  })
  const page = render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
      <InAppNotificationProvider>
        <Screen />
      </InAppNotificationProvider>
    </SafeAreaProvider>,
  )
  return { page, show: (options: InAppNotificationOptions) => act(() => show(options)) }
}

const invite = () => {
  const send = jest.fn()
  return { send, notice: { message: 'Invited', buttonText: 'Undo', autoHide: 5, onNotificationHide: send } }
}

test('an action that waits for its notice to hide runs once, unless undone', () => {
  const { page, show } = mount()
  const [first, second, third] = [invite(), invite(), invite()]

  show(first.notice)
  act(() => void jest.advanceTimersByTime(4000))
  expect(first.send).not.toHaveBeenCalled()
  show(second.notice) // replaces the first
  expect(first.send).toHaveBeenCalledTimes(1)
  act(() => void jest.advanceTimersByTime(5000))
  expect(second.send).toHaveBeenCalledTimes(1)
  expect(page.queryByRole('status')).toBeNull()

  show(third.notice)
  const undo = () => act(() => page.getByRole('button', { name: 'Undo' }).click())
  undo() // was meant for what the banner has just covered
  expect(page.getByRole('status')).toBeTruthy()
  act(() => void jest.advanceTimersByTime(1000))
  undo()
  act(() => void jest.advanceTimersByTime(9000))
  expect([first.send, second.send, third.send].map((send) => send.mock.calls.length)).toEqual([1, 1, 0])
})

const hidePage = () => {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  document.dispatchEvent(new Event('visibilitychange'))
}

test.each([
  ['when the app is left', hidePage],
  ['before a sign-out', finishForSignOut],
])('a waiting action runs at once %s', (_, leave) => {
  const { page, show } = mount()
  const { send, notice } = invite()
  show(notice)
  act(() => void leave())
  act(() => void jest.advanceTimersByTime(9000))
  expect(send).toHaveBeenCalledTimes(1)
  expect(page.queryByRole('status')).toBeNull()
})
