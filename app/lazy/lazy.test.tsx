import { act, render, screen } from '@testing-library/react'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { isOutdated } from 'app/platform/updates/code-files'
import { setFirstPageShown } from 'app/utils/first-page'

jest.unmock('app/lazy/lazy')
jest.mock('app/platform/updates/code-files', () => ({
  isLoadFailure: (error: Error) => error.message === 'no file',
  isOutdated: jest.fn(async () => false),
}))
const { lazy } = jest.requireActual<typeof import('./lazy')>('./lazy')

const words = 'Something went wrong. Please try again.'
const Page = () => <p>The page</p>
const missing = () => Promise.reject(new Error('no file'))
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

const open = async (load: () => Promise<{ Page: typeof Page }>) => {
  const LazyPage = lazy(load, 'Page')
  render(
    <ErrorBoundary>
      <LazyPage />
    </ErrorBoundary>,
  )
  await pass(0)
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(() => jest.useRealTimers())

test('a page whose file fails to load at first shows once it loads', async () => {
  let isOnline = false
  await open(() => (isOnline ? Promise.resolve({ Page }) : missing()))
  isOnline = true
  await pass(2000)
  screen.getByText('The page')
})

test('a page whose code throws shows an error at once', async () => {
  await open(() => Promise.reject(new TypeError('x is undefined')))
  screen.getByText(words)
})

test('a missing file shows an error only after a check for a newer version', async () => {
  await open(missing)
  await pass(2000)
  expect(screen.queryByText(words)).toBeNull()
  expect(isOutdated).not.toHaveBeenCalled()
  await pass(2000)
  expect(isOutdated).toHaveBeenCalledTimes(1)
  screen.getByText(words)
})

test('a page that failed offline loads automatically once back online', async () => {
  let isOnline = false
  await open(() => (isOnline ? Promise.resolve({ Page }) : missing()))
  await pass(4000)
  screen.getByText(words)
  isOnline = true
  const onLine = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  window.dispatchEvent(new Event('offline'))
  onLine.mockReturnValue(true)
  window.dispatchEvent(new Event('online'))
  await pass(500)
  screen.getByText('The page')
})

test('a missing file doesn’t hold up prefetching the others', async () => {
  const next = jest.fn(async () => ({ Page }))
  lazy(next, 'Page')
  lazy(missing, 'Page' as never)
  setFirstPageShown()
  await pass(1500)
  expect(next).toHaveBeenCalled()
})
