import { reportReconnect } from './app-return'
import { retryWithBackoff } from './retry-with-backoff'

test('after a long outage, a return brings an attempt at once, and the next one soon', async () => {
  jest.useFakeTimers()
  const attempt = jest.fn(async () => false)
  let isOver = false
  void retryWithBackoff(attempt, () => isOver)
  await jest.advanceTimersByTimeAsync(200_000)
  const before = attempt.mock.calls.length
  reportReconnect()
  await jest.advanceTimersByTimeAsync(2000)
  expect(attempt).toHaveBeenCalledTimes(before + 2)
  isOver = true
})

test('an attempt that was pending at a return and then fails is soon followed by another', async () => {
  jest.useFakeTimers()
  const attempt = jest.fn(() => new Promise<boolean>((resolve) => setTimeout(resolve, 5000, false)))
  let isOver = false
  void retryWithBackoff(attempt, () => isOver)
  await jest.advanceTimersByTimeAsync(200_000)
  const before = attempt.mock.calls.length
  while (attempt.mock.calls.length === before) await jest.advanceTimersByTimeAsync(1000)
  reportReconnect()
  await jest.advanceTimersByTimeAsync(7000)
  expect(attempt).toHaveBeenCalledTimes(before + 2)
  isOver = true
})
