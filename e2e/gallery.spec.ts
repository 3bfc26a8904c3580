import { startServer } from 'server/app'
import { expect, test } from './test'

test('every component of the gallery draws without an error', async ({ page }) => {
  test.slow()
  const gallery = await startServer({ web: 'dist-gallery' })
  const errors: string[] = []
  page.on('console', (message) => message.type() === 'error' && errors.push(`${page.url()}: ${message.text()}`))
  // The development build, which alone warns of faults, looks for its live reload.
  await page.routeWebSocket(/\/(hot|message)$/, () => {})

  await page.goto(gallery.url)
  const links = page.getByRole('link')
  await expect(links.first()).toBeVisible()
  const addresses = await links.evaluateAll((all) => all.map((link) => link.getAttribute('href')))
  for (const address of addresses) {
    await page.evaluate((hash) => location.assign(hash ?? ''), address)
    await expect(page.getByText('‹ All')).toBeVisible()
    // Long enough for what starts once a component has drawn.
    await page.waitForTimeout(200)
  }
  await gallery.stop()
  expect(errors).toEqual([])
})
