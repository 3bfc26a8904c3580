import { autorun } from 'mobx'
import { hasPassed } from './has-passed'

test('who watches a moment hears when it is over, and no timer stays behind', () => {
  jest.useFakeTimers()
  const month = 31 * 24 * 60 * 60_000
  const moment = new Date(Date.now() + month)
  const seen: boolean[] = []
  const stop = autorun(() => seen.push(hasPassed(moment)))
  jest.advanceTimersByTime(month - 1)
  expect(seen).not.toContain(true)
  jest.advanceTimersByTime(2)
  expect(seen.at(-1)).toBe(true)
  stop()

  autorun(() => hasPassed(new Date(Date.now() + month)))()
  expect(jest.getTimerCount()).toBe(0)
})
