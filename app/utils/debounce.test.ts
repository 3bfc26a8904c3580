import { debounce } from './debounce'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Calls at the given times; returns when each call ran. */
const runsOf = (calls: number[], options: Parameters<typeof debounce>[1]) => {
  const start = performance.now()
  const runs: string[] = []
  const call = debounce((name: number) => runs.push(`${name} at ${performance.now() - start}`), options)
  for (const time of calls) {
    jest.advanceTimersByTime(start + time - performance.now())
    call(time)
  }
  jest.advanceTimersByTime(20_000)
  return runs
}

it.each([
  ['leading only: dropped calls restart the wait', [0, 500, 1200, 1950], { wait: 750 }, ['0 at 0', '1950 at 1950']],
  ['both edges: a single call runs once', [0], { wait: 500, trailing: true }, ['0 at 0']],
  [
    'both edges: the last held call runs after the quiet',
    [0, 100, 400],
    { wait: 500, trailing: true },
    ['0 at 0', '400 at 900'],
  ],
  [
    'a maximum wait: runs although calls keep coming',
    [0, 3000, 4000, 6000, 9000],
    { wait: 5000, trailing: true, maxWait: 5000 },
    ['0 at 0', '4000 at 5000', '9000 at 10000'],
  ],
])('%s', (_, calls, options, expected) => {
  expect(runsOf(calls, options)).toEqual(expected)
})

it('gives a dropped call the result of the call that ran', () => {
  const double = debounce((value: number) => value * 2, { wait: 500 })
  expect([double(1), double(7)]).toEqual([2, 2])
})
