import { autorun, Reaction } from 'mobx'
import { hasPassed } from './has-passed'

test('observers are notified when a time has passed, and no timer stays behind', () => {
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

test('a time that passed while the device slept is noticed soon after', () => {
  jest.useFakeTimers()
  const moment = new Date(Date.now() + 2 * 60 * 60_000)
  let isOver = false
  const stop = autorun(() => {
    isOver = hasPassed(moment)
  })
  jest.setSystemTime(Date.now() + 8 * 60 * 60_000) // timers have stood still
  jest.advanceTimersByTime(60_000)
  expect(isOver).toBe(true)
  stop()
})

test('a covered page is notified once, and no timer stays behind', () => {
  jest.useFakeTimers()
  const tell = jest.fn()
  const page = new Reaction('page', tell)
  const moment = new Date(Date.now() + 1000)
  page.track(() => hasPassed(moment))
  jest.advanceTimersByTime(60_000)
  expect(tell).toHaveBeenCalledTimes(1)
  expect(jest.getTimerCount()).toBe(0)
  page.dispose()
})
