import { type RowChange, watchRows } from './rows-in-view'

const row = (key: string): [string, string] => [key, `row ${key}`]

const setUp = () => {
  const reports: string[] = []
  const tell = ({ key, isViewable }: RowChange<string>) => (isViewable ? '+' : '-') + key
  return { reports, watch: watchRows<string>((changed) => reports.push(changed.map(tell).join(' '))) }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a row is reported once it has stayed in view, and again only when it leaves', () => {
  const { reports, watch } = setUp()
  watch.update([row('a'), row('b')])
  jest.advanceTimersByTime(200)
  watch.update([row('b'), row('c')])
  jest.advanceTimersByTime(100)
  expect(reports).toEqual(['+b'])
  jest.advanceTimersByTime(1000)
  expect(reports).toEqual(['+b', '+c'])
  watch.update([row('c')])
  expect(reports).toEqual(['+b', '+c', '-b'])
})

test('a row that returns must stay in view for the full time again', () => {
  const { reports, watch } = setUp()
  watch.update([row('a')])
  jest.advanceTimersByTime(200)
  watch.update([])
  watch.update([row('a')])
  jest.advanceTimersByTime(200)
  expect(reports).toEqual([])
  jest.advanceTimersByTime(50)
  expect(reports).toEqual(['+a'])
})

test('no row is reported as seen after `stop`', () => {
  const { reports, watch } = setUp()
  watch.update([row('a')])
  watch.stop()
  jest.advanceTimersByTime(1000)
  expect(reports).toEqual([])
})
