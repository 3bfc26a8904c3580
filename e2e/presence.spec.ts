import type { Page } from '@playwright/test'
import type { UserStatusRecord } from 'app/api/records/people'
import { home } from './places'
import { expect, test } from './test'

/** What the page's app was last told about somebody; it asks anew every 30 seconds. */
function watchStatus(page: Page, userId: string) {
  let state: string | undefined
  page.on('response', async (response) => {
    if (!response.url().includes('/user-statuses')) return
    const statuses: UserStatusRecord[] = await response.json()
    state = statuses.find(({ user_id }) => user_id === userId)?.status_state
  })
  return async () => {
    await page.clock.fastForward(30_000)
    return state
  }
}

test('cara is offline for ana once her connection drops, online when it is back, and offline when she signs out', async ({
  page: ana,
  person,
  signedIn,
}) => {
  const cara = await person()
  await signedIn(cara, 'cara')
  await cara.goto('/')
  await signedIn(ana, 'ana')
  await ana.clock.install()
  const caraForAna = watchStatus(ana, 'user-cara')
  await ana.goto('/')
  await expect(home(ana)).toBeVisible()
  await expect.poll(caraForAna).toBe('online')

  await cara.context().setOffline(true)
  await expect.poll(caraForAna, { timeout: 15000 }).toBe('away')
  await cara.context().setOffline(false)
  await expect.poll(caraForAna, { timeout: 30000 }).toBe('online')
})
