import { act, renderHook } from '@testing-library/react'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import type { Event } from 'app/models/event-store/event'
import { useFreshResults } from './use-fresh-results'

jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

function open({ hasUserJoined = true, answerSeconds = 0, lostAnswers = 0 } = {}) {
  let passes = 0
  const answer = async () => {
    if (answerSeconds) await new Promise((resolve) => setTimeout(resolve, answerSeconds * 1000))
    return lostAnswers-- > 0 ? { kind: 'cannot-connect', temporary: true } : { kind: 'ok' }
  }
  const event = {
    hasUserJoined,
    latestResultsDatapushTimestamp: null as Date | null,
    fetchEvent: async () => ({ kind: 'timeout' }), // the results are requested anyway
    fetchResults() {
      passes++
      return answer()
    },
  }
  let isShown = true
  const { result, rerender, unmount } = renderHook(() => useFreshResults(event as unknown as Event), {
    wrapper: ({ children }) => <IsOnScreen value={isShown}>{children}</IsOnScreen>,
  })
  return {
    unmount,
    state: () => result.current.state,
    /** Number of requests for results since the last call. */
    async takePasses() {
      await pass(0)
      const count = passes
      passes = 0
      return count
    },
    push() {
      event.latestResultsDatapushTimestamp = new Date()
      rerender()
    },
    join() {
      event.hasUserJoined = true
      rerender()
    },
    show(shown: boolean) {
      isShown = shown
      rerender()
    },
  }
}

test('results load at once and every 30 seconds while a participant views the page', async () => {
  const page = open({ hasUserJoined: false })
  await pass(60)
  expect(await page.takePasses()).toBe(0)
  page.join()
  expect(await page.takePasses()).toBe(1)
  await pass(60)
  expect(await page.takePasses()).toBe(2)

  page.show(false)
  page.push()
  await pass(60)
  expect(await page.takePasses()).toBe(0)
  page.show(true)
  expect(await page.takePasses()).toBe(1)
})

test('the first push message reloads the results at once, the rest of a burst once at its end', async () => {
  const page = open()
  await page.takePasses()
  page.push()
  expect(await page.takePasses()).toBe(1)
  for (const _ of [1, 2]) {
    await pass(2)
    page.push()
  }
  await pass(4)
  expect(await page.takePasses()).toBe(0)
  await pass(2)
  expect(await page.takePasses()).toBe(1)
})

test('a slow server gets one request at a time', async () => {
  const page = open({ answerSeconds: 100 })
  await pass(95)
  expect(await page.takePasses()).toBe(1)
  await pass(10)
  expect(await page.takePasses()).toBe(1)
})

test('without network at first, results load within seconds, unless the user has left them', async () => {
  const page = open({ lostAnswers: 2 })
  await pass(0)
  expect(page.state()).toBe('error')
  page.show(false)
  await page.takePasses()
  await pass(10)
  expect(await page.takePasses()).toBe(0)
  page.show(true)
  await pass(4)
  expect(page.state()).toBe('done')
})

test('no results are requested after the page has closed', async () => {
  const page = open()
  page.push()
  await pass(1)
  page.push()
  await page.takePasses()
  page.unmount()
  await pass(60)
  expect(await page.takePasses()).toBe(0)
})
