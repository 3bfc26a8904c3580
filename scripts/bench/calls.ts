import type { Page } from '@playwright/test'
import { gather } from '../../e2e/gather'
import { lobbyCard } from '../../e2e/steps'
import { type Heard, listenIn, talk } from '../../e2e/voice'
import { startWebApp } from '../web-app'
import { median } from './median'

const CALLS = 5
/** The app debounces joining and leaving a call: wait between them. */
const NO_DOUBLE_PRESS = 500

/** Presses, and returns the time. */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).evaluate((button: HTMLElement) => {
    button.click()
    return Date.now()
  })

const whenMarked = (page: Page) =>
  page.evaluate(async () => {
    while (!document.querySelector('[aria-label="Muted"]')) await new Promise((resolve) => setTimeout(resolve, 1))
    return Date.now()
  })

const whenHeard = (page: Page) =>
  page.evaluate(async () => {
    const { connections } = (globalThis as unknown as { heard: Heard }).heard
    for (;;) {
      const reports = [...((await connections.at(-1)?.getStats())?.values() ?? [])]
      if (reports.some(({ totalAudioEnergy }) => totalAudioEnergy > 0)) return Date.now()
      await new Promise((resolve) => setTimeout(resolve, 1))
    }
  })

/** Measures how soon a friend's voice and mute mark arrive, with both users on this machine. */
export async function measureCalls() {
  const { url, openBrowser, stop } = await startWebApp()
  const open = async (username: string) => {
    const { page } = await openBrowser(username)
    await listenIn(page)
    await page.goto(url)
    await lobbyCard(page).click()
    await talk(page)
    return page
  }
  await gather(url, 'ana', 'ben')
  const ana = await open('ana')
  const ben = await open('ben')
  await press(ana, 'Join with Voice')

  const toSound: number[] = []
  const toMark: number[] = []
  for (let count = 0; count < CALLS; count++) {
    const joined = await press(ben, 'Join with Voice')
    toSound.push((await whenHeard(ben)) - joined)
    const marked = whenMarked(ana)
    toMark.push(-(await press(ben, 'Mute')) + (await marked))
    await ben.waitForTimeout(NO_DOUBLE_PRESS)
    await press(ben, 'Leave Voice')
    await ben.waitForTimeout(NO_DOUBLE_PRESS)
  }
  await stop()
  return { toSound: median(toSound), toMark: median(toMark) }
}
