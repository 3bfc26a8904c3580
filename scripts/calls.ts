import { chromium, type Page } from '@playwright/test'
import { prepareSignedInStart } from '../e2e/signed-in-start'
import { gather, talk } from '../e2e/voice'
import { startServer } from '../server/app'
import { findBrowser } from './browser'

const CALLS = 5
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

/** When the page has come so far, by the machine's clock. */
const whenSeen = (page: Page, label: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<number>((resolve) => {
        const look = () => {
          if (!document.querySelector(`[aria-label="${wanted}"]`)) return
          resolve(Date.now())
          observer.disconnect()
        }
        const observer = new MutationObserver(look)
        observer.observe(document.body, { childList: true, subtree: true, attributes: true })
      }),
    label,
  )

/** Presses, and tells when. */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).evaluate((button: HTMLElement) => {
    button.click()
    return Date.now()
  })
