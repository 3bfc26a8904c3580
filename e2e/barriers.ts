import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { AxeResults } from 'axe-core'

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

/** What keeps people who listen, or use no pointer, from using the shown page. Colours are prescribed. */
export async function findBarriers(page: Page) {
  await page.evaluate(`if (!window.axe) { ${axe} }`)
  const { violations } = await page.evaluate<AxeResults>(
    `axe.run({ resultTypes: ['violations'], rules: { 'color-contrast': { enabled: false } } })`,
  )
  return violations.map(({ id, help, nodes }) => `${id} (${help}): ${nodes.map(({ html }) => html).join('\n')}`)
}
