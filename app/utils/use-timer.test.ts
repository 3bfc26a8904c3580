import { renderHook } from '@testing-library/react'
import { useTimer } from './use-timer'

test('only the last started timer fires, and none after unmounting', () => {
  jest.useFakeTimers()
  const { result: timer, unmount } = renderHook(useTimer)
  const first = jest.fn()
  const second = jest.fn()
  timer.current.start(first, 100)
  timer.current.start(second, 100)
  jest.advanceTimersByTime(100)
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1])

  timer.current.start(first, 100)
  unmount()
  jest.advanceTimersByTime(100)
  expect(first).not.toHaveBeenCalled()
  jest.useRealTimers()
})
