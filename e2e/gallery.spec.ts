import { findBarriers } from './barriers'
import { expect, test } from './gallery'

/** The components are split into several tests, so that workers can share them. */
const SHARES = 4

for (let share = 0; share < SHARES; share++)
  test(`gallery components render without errors or accessibility barriers, part ${share + 1} of ${SHARES}`, async ({
    page,
    gallery,
  }) => {
    const errors: string[] = []
    page.on('console', (message) => message.type() === 'error' && errors.push(`${page.url()}: ${message.text()}`))

    await gallery(page)
    const links = page.getByRole('link')
    await expect(links.first()).toBeVisible()
    const addresses = await links.evaluateAll((all) => all.map((link) => link.getAttribute('href')))
    for (const address of addresses.filter((_, place) => place % SHARES === share)) {
      await page.evaluate((hash) => location.assign(hash ?? ''), address)
      await expect(page.getByText('‹ All')).toBeVisible()
      // Long enough for errors from effects and animations.
      await page.waitForTimeout(200)
      for (const barrier of await findBarriers(page, true)) errors.push(`${page.url()}: ${barrier}`)
    }
    expect(errors).toEqual([])
  })
