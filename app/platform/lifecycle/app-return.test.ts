import { onReturn, reportReconnect } from './app-return'
import { onForeground } from './app-state'

jest.mock('./app-state', () => ({ onForeground: jest.fn(() => () => {}) }))

const goOnline = (isOnline: boolean) => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline)
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'))
}

test('each return is reported once, however many signals it sends', () => {
  jest.useFakeTimers()
  const returned = jest.fn()
  const stop = onReturn(returned)
  const [comeBack = () => {}] = jest.mocked(onForeground).mock.lastCall ?? []
  const countCalls = (...signals: (() => void)[]) => {
    returned.mockClear()
    for (const signal of signals) signal()
    jest.runAllTimers()
    return returned.mock.calls.length
  }

  expect(countCalls(() => goOnline(true))).toBe(0) // wasn't offline
  expect(countCalls(() => goOnline(false))).toBe(0)
  expect(countCalls(() => goOnline(true), reportReconnect, comeBack)).toBe(1)
  expect(countCalls(comeBack)).toBe(1)
  expect(countCalls(reportReconnect)).toBe(1)
  expect(countCalls(reportReconnect, stop, reportReconnect)).toBe(0)
  jest.useRealTimers()
})
