import type { Page } from '@playwright/test'
import { askAs } from '../../e2e/gather'
import { whenSeen } from '../seen'
import { startWebApp } from '../web-app'
import { median } from './median'
import { countFrames } from './scrolling'

const CHAT = 'chat-ana-ben'
const LONG = 5000
const MESSAGES = 15
/** Pixels, about 800 messages. */
const DISTANCE = 40_000

/** How soon a message shows on the other side, and how a chat with a long history opens and scrolls. */
export async function measureChats(build = 'dist-web') {
  const { url, openBrowser, showNotice, stop } = await startWebApp(build)

  async function enter(user: string) {
    const { page, devTools } = await openBrowser(user)
    await page.goto(url)
    const notice = await showNotice(page, user, { object_type: 'direct-message-context', object_id: CHAT })
    await page.waitForTimeout(3000) // for background loading; live connections rule out `networkidle`
    const started = Date.now()
    await notice.click()
    const opened = await whenSeen(page.getByTestId('DMChatMessage.View').first())
    return { page, devTools, time: opened - started }
  }

  const send = await askAs(url, 'ben')
  for (let sent = 0; sent < LONG; sent += 50) {
    await Promise.all(
      Array.from({ length: 50 }, (_, at) => send('POST', `/dm-contexts/${CHAT}/dm`, { text: `Old ${sent + at}` })),
    )
  }
  const { page: ana, devTools, time: opening } = await enter('ana')
  const { page: ben } = await enter('ben')
  const times: number[] = []
  for (let count = 0; count < MESSAGES; count++) times.push(await sendAndSee(ana, ben, `Number ${count}.`))
  const { perSecond } = await countFrames(ana, devTools, -DISTANCE)
  await stop()
  return { opening, perSecond, delivery: median(times) }
}

/** Both pages take their own timestamps, which excludes the latency of the test's connection. */
async function sendAndSee(from: Page, to: Page, text: string) {
  await from.getByRole('textbox', { name: /^Message / }).fill(text)
  const seen = await to.evaluateHandle(
    (wanted) => ({
      time: new Promise<number>((resolve) => {
        new MutationObserver(() => {
          if (document.body.textContent?.includes(wanted)) requestAnimationFrame(() => resolve(Date.now()))
        }).observe(document.body, { subtree: true, childList: true, characterData: true })
      }),
    }),
    text,
  )
  const pressed = await from.getByRole('button', { name: 'Send', exact: true }).evaluate((button) => {
    const time = Date.now()
    ;(button as HTMLElement).click()
    return time
  })
  return (await seen.evaluate(({ time }) => time)) - pressed
}
