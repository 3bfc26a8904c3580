import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { AxeResults } from 'axe-core'

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

const exceptions = [
  'color-contrast', // the brand’s colours
  'nested-interactive', // rows hold buttons; browsers let both be reached
  'scrollable-region-focusable', // browsers scroll such boxes by the keyboard themselves
  'label-content-name-mismatch', // mistakes the initials on a picture for a label
]
/** Rules that make sense only for a whole page, and are off for parts. */
const pageRules = [
  'region',
  'landmark-one-main',
  'landmark-no-duplicate-main',
  'landmark-unique',
  'page-has-heading-one',
]

/** What a page needs, unless a dialog is open. By itself, axe would take each of our stacked pages for a dialog. */
const pageParts = {
  'page-has-heading-one': 'h1, [role="heading"][aria-level="1"]',
  'page-has-main': 'main, [role="main"]',
}

/** Skips what isn't needed here: reloading style sheets, frames, selectors. */
const quick = { resultTypes: ['violations'], preload: false, iframes: false, selectors: false }

/** Finds whatever keeps users with a screen reader, or without a pointer, from using the page. */
export async function findBarriers(page: Page, isPart = false) {
  const rules = Object.fromEntries(
    [...exceptions, ...(isPart ? pageRules : [])].map((rule) => [rule, { enabled: false }]),
  )
  const passForModal = await page.getByRole('dialog').or(page.getByRole('alertdialog')).first().isVisible()
  const checks = Object.fromEntries(
    Object.entries(pageParts).map(([check, selector]) => [check, { options: { selector, passForModal } }]),
  )
  await page.evaluate(`if (!window.axe) { ${axe} }`)
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify({ rules, checks, ...quick })})`)
  return violations.map(({ id, help, nodes }) => `${id} (${help}): ${nodes.map(({ html }) => html).join('\n')}`)
}
