/** Takes the README's screenshots: `npm run build && npx tsx scripts/readme-picture.mts`. */
import { mkdirSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { gather } from '../e2e/gather'
import { home } from '../e2e/places'
import { button, lobbyCard } from '../e2e/steps'
import { startWebApp } from './web-app'

const screens: ((page: Page) => Promise<unknown>)[] = [
  (page) => home(page).waitFor(),
  async (page) => {
    await button(page, 'Friends').click()
    await button(page, 'Night Owls').click()
  },
  async (page) => {
    await page.getByRole('tab', { name: 'Events' }).last().click()
    await button(page, /Long Run/)
      .first()
      .click()
  },
  async (page) => {
    await gather(url, 'ana', 'ben', 'rowan', 'cara')
    await page.goto(url)
    await lobbyCard(page).click()
  },
]

const { url, openBrowser, stop } = await startWebApp()
const { page } = await openBrowser('ana')
await page.goto(url)

const pictures: string[] = []
for (const goThere of screens) {
  await goThere(page)
  await page.waitForTimeout(4000) // for pictures to load and animations to end
  pictures.push((await page.screenshot()).toString('base64'))
}

const { page: frame } = await openBrowser(undefined, { viewport: { width: screens.length * 430 + 30, height: 900 } })
await frame.setContent(`
  <style>
    body { margin: 0; height: 100vh; display: flex; justify-content: center; align-items: center; gap: 32px }
    img { width: 390px; border-radius: 36px; box-shadow: 0 0 0 6px #10162f }
  </style>
  ${pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`).join('')}`)
mkdirSync('docs', { recursive: true })
await frame.screenshot({ path: 'docs/tolva.png', omitBackground: true })
await stop()
