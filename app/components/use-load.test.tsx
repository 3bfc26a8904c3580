import { renderHook, screen, waitFor } from '@testing-library/react'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { wait } from 'app/utils/wait'
import { useLoad } from './use-load'

jest.mock('app/dialogs/alerts')
beforeEach(() => jest.mocked(generalErrorAlert).mockClear())

/** Opens a page that loads its data, and records what it shows. */
async function open(load: () => Promise<{ kind: string }>, options?: Parameters<typeof useLoad>[1]) {
  const shown: unknown[] = []
  const latest: { page?: ReturnType<typeof useLoad> } = {}
  screens.eventDetailsScreen = () => {
    latest.page = useLoad(load, options)
    shown.push(latest.page.isGone ? 'gone' : latest.page.state)
    return <p>{String(shown.at(-1))}</p>
  }
  const app = openApp()
  await app.do(() => navigationPush('eventDetailsScreen', { eventId: 'e1' }))
  return {
    /** What the page has shown since the last call. */
    takeShown: () => [...new Set(shown.splice(0))],
    leave: () => app.do(() => navigationPush('alertScreen')),
    comeBack: () => app.do(() => app.container()?.goBack()),
    refresh: () => app.do(() => latest.page?.refresh()),
    pass: (milliseconds: number) => app.do(() => wait(milliseconds)),
    reconnect: async (calls: number) => {
      reportReconnect()
      await waitFor(() => expect(load).toHaveBeenCalledTimes(calls), { timeout: 5000 })
      await app.do(() => {})
    },
  }
}

const succeeding = () => jest.fn(async () => ({ kind: 'ok' }))

test('a page reloads on each visit, and keeps what it shows unless its object is gone', async () => {
  const load = succeeding()
  const page = await open(load)
  expect(load).toHaveBeenCalledTimes(1)
  page.takeShown()

  for (const [kind, shown] of [
    ['rejected', 'done'],
    ['not-found', 'gone'],
    ['rejected', 'gone'],
    ['ok', 'done'],
  ] as const) {
    await page.leave()
    load.mockResolvedValueOnce({ kind })
    await page.comeBack()
    screen.getByText(shown)
  }
  expect(load).toHaveBeenCalledTimes(5)
  expect(page.takeShown()).toEqual(['done', 'gone'])
  expect(generalErrorAlert).not.toHaveBeenCalled()
})

test('a page whose first load fails shows an error until the server responds', async () => {
  const load = succeeding().mockResolvedValueOnce({ kind: 'server' })
  const page = await open(load)
  expect(page.takeShown()).toEqual(['pending', 'error'])
  await screen.findByText('done', {}, { timeout: 10_000 })
  expect(page.takeShown()).not.toContain('pending')
  expect(generalErrorAlert).not.toHaveBeenCalled()
})

test('a covered page doesn’t retry', async () => {
  const load = succeeding().mockResolvedValueOnce({ kind: 'server' })
  const page = await open(load)
  await page.leave()
  reportReconnect()
  await page.pass(4000)
  expect(load).toHaveBeenCalledTimes(1)
})

test.each(['ok', 'rejected'])(
  'after a pull, a failure causes an alert, unless the page shows it: first %s',
  async (first) => {
    const load = succeeding().mockResolvedValueOnce({ kind: first }) // a page may show what another one has loaded
    const page = await open(load)
    for (const kind of ['rejected', 'not-found']) {
      load.mockResolvedValueOnce({ kind })
      await page.refresh()
    }
    expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  },
)

test('a pull right after a return, which reloads the page too, shows an alert if both fail', async () => {
  const load = succeeding()
  const page = await open(load)
  load.mockImplementation(() => wait(1000).then(() => ({ kind: 'rejected' })))
  reportReconnect()
  await page.refresh()
  expect(load).toHaveBeenCalledTimes(3)
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
})

test('an open page reloads when the network returns, without a loader over what it shows', async () => {
  const page = await open(succeeding().mockResolvedValueOnce({ kind: 'rejected' }))
  expect(page.takeShown()).toEqual(['pending', 'error'])
  await page.reconnect(2)
  screen.getByText('done')
  page.takeShown()
  await page.reconnect(3)
  expect(page.takeShown()).not.toContain('pending')
})

test.each(['user', 'network'])(
  'a page that loads only once does so again when the %s returns after a failure',
  async (who) => {
    const load = succeeding().mockResolvedValueOnce({ kind: 'rejected' })
    const page = await open(load, { once: true })
    screen.getByText('error')
    if (who === 'network') await page.reconnect(2)
    for (const _ of [1, 2]) {
      await page.leave()
      await page.comeBack()
      screen.getByText('done')
    }
    expect(load).toHaveBeenCalledTimes(2)
  },
)

test('a page that loads only once does so again if its object was gone', async () => {
  const load = succeeding()
  const page = await open(load, { once: true })
  load.mockResolvedValueOnce({ kind: 'not-found' })
  await page.refresh()
  screen.getByText('gone')
  await page.leave()
  await page.comeBack()
  screen.getByText('done')
})

test('in a sheet, which is outside of the navigator, data loads while it is open', async () => {
  const load = succeeding().mockResolvedValueOnce({ kind: 'rejected' })
  const { result, unmount } = renderHook(() => useLoad(load))
  const see = (state: string) => waitFor(() => expect(result.current.state).toBe(state), { timeout: 5000 })
  await see('error')
  reportReconnect()
  await see('done')
  unmount()
  reportReconnect()
  await wait(1000)
  expect(load).toHaveBeenCalledTimes(2)
})
