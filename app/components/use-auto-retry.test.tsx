import { act, renderHook } from '@testing-library/react'
import type { LoadState } from 'app/utils/load-state'
import { wait } from 'app/utils/wait'
import { useState } from 'react'
import { useAutoRetry } from './use-auto-retry'

jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second++) await act(() => jest.advanceTimersByTimeAsync(1000))
}

/** What loads while the server is down. `during` is its state meanwhile. */
function open(during: LoadState) {
  const load = jest.fn()
  const seen: LoadState[] = []
  const { result } = renderHook(() => {
    const [loaded, setLoaded] = useState<LoadState>('error')
    const hook = useAutoRetry(loaded, async () => {
      load()
      setLoaded(during)
      await wait(1500)
      setLoaded('error')
    })
    seen.push(hook.state)
    return hook
  })
  return { load, seen, result }
}

test.each<LoadState>(['pending', 'done', undefined])(
  'while the server is down, the error stays and pauses grow, even if the state is “%s” during retries',
  async (during) => {
    const { load, seen } = open(during)
    await pass(60)
    expect(load).toHaveBeenCalledTimes(4)
    expect(new Set(seen)).toEqual(new Set(['error']))
  },
)

test('a press on “Try again” shows that it loads, even during a retry', async () => {
  const { result } = open('pending')
  await pass(4)
  expect(result.current.state).toBe('error')
  act(() => result.current.retry())
  expect(result.current.state).toBe('pending')
})
