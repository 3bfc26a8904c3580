import { leaveAndReturn } from './leave-and-return'
import { home, openPages } from './places'
import { expect, test } from './test'

test('the app renews itself and returns to the same page; the next start opens Home', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  for (const name of ['Friends', 'Settings', 'Send Feedback'])
    await page.getByRole('button', { name, exact: true }).click()
  const deep = ['homeScreen', 'submitFeedbackScreen']
  await expect.poll(() => openPages(page)).toEqual(deep)

  await local.versions({ bundle: '2' })
  await leaveAndReturn(page)
  await expect(page.getByText('Downloading Update')).toBeVisible()
  const bar = page.getByRole('progressbar')
  const progress = async () => Number(await bar.getAttribute('aria-valuenow'))
  await expect.poll(progress).toBeGreaterThan(10)
  await expect.poll(progress).toBeGreaterThan(60)
  await Promise.all([page.waitForEvent('load'), expect(page.getByText('Installing Update')).toBeVisible()])

  await expect(page.getByText('Random Cool Idea')).toBeVisible()
  expect(await openPages(page)).toEqual(deep)
  await page.reload()
  await expect(home(page)).toBeVisible()
})
