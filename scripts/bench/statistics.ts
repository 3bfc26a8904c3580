import type { LolMatchRecord } from 'app/api/records/match-stats'
import type { ServerDrivenScreenRecord, TolvaNode } from 'app/api/records/server-driven-ui'
import { COUNTER_STRIKE } from '../../server/world/matches/matches'
import { startWebApp } from '../web-app'
import { median } from './median'
import { countFrames } from './scrolling'

const VISITS = 5
const MATCHES = 500
/** Of five nodes each. */
const ROWS = 100
const SCREENFUL = 15

const nameOf = (at: number) => `Player ${at}`
const FIGURES = '21 / 9 / 4'

const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>')}`
const row = (_: unknown, at: number): TolvaNode => ({
  type: 'tolva-view',
  alignItems: 'center',
  style: { gap: 8, padding: 8 },
  children: [
    { type: 'tolva-image', imageUrl: picture, size: 28 },
    { type: 'tolva-text', text: nameOf(at), fontPreset: 'SMALL_BOOK' },
    { type: 'tolva-text', text: FIGURES, fontPreset: 'TINY_BOOK', color: '#656A74' },
    { type: 'tolva-cs2-premier-rating-banner', rating: 170 * at },
  ],
})
const content: ServerDrivenScreenRecord = {
  component: {
    type: 'tolva-stationary-tab-view',
    tabs: [
      {
        titleText: 'Players',
        bottomContent: {
          type: 'tolva-view',
          flexDirection: 'column',
          children: Array.from({ length: ROWS }, row),
        },
      },
    ],
  },
}

/**
 * Measures, on a slow phone, the time from the response with a page of 500 nodes to its first screenful and to the
 * whole page, and the frame rate while scrolling through a history of 500 matches.
 */
export async function measureStatistics(build = 'dist-web') {
  const { url, openBrowser, stop } = await startWebApp(build)

  async function enter(address: string) {
    const opened = await openBrowser('ana')
    return { ...opened, open: () => opened.page.goto(url + address) }
  }

  async function openDocument() {
    const { page, devTools, open } = await enter(
      `/open?linkType=matchDetails&gameId=${COUNTER_STRIKE}&userId=user-ana&matchId=cls0-0`,
    )
    let answer = () => {}
    const isAsked = new Promise<void>((asked) => {
      void page.route('**/match-details/**', (route) => {
        answer = () => void route.fulfill({ json: content })
        asked()
      })
    })
    await open()
    await isAsked
    await page.waitForTimeout(3000) // for background loading
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
    const drawn = page.evaluate(
      async (wanted) => {
        const times: number[] = []
        for (const text of wanted) {
          while (!document.body.textContent?.includes(text)) await new Promise(requestAnimationFrame)
          times.push(performance.now())
        }
        const answered = performance.getEntriesByType('resource').filter(({ name }) => name.includes('/match-details/'))
        const { responseEnd } = answered.at(-1) as PerformanceResourceTiming
        return times.map((time) => time - responseEnd)
      },
      [SCREENFUL, ROWS].map((rows) => nameOf(rows - 1) + FIGURES),
    )
    answer()
    const [first = 0, whole = 0] = await drawn
    await page.context().close()
    return { first, whole }
  }

  async function scrollHistory() {
    const { page, devTools, open } = await enter('/open?linkType=userProfile&userId=user-ana')
    await page.route('**/lol/match-history', async (route) => {
      const some: LolMatchRecord[] = await (await route.fetch()).json()
      await route.fulfill({
        json: Array.from({ length: MATCHES }, (_, matchId) => ({ ...some[matchId % some.length], matchId })),
      })
    })
    await open()
    await page.getByRole('tab', { name: 'Stats', exact: true }).click()
    await page.getByRole('button', { name: /WARD SCORE/ }).click()
    await page.getByText('GOLD').first().waitFor()
    await page.waitForTimeout(2000)
    return countFrames(page, devTools, MATCHES * 68)
  }

  const visits: Awaited<ReturnType<typeof openDocument>>[] = []
  for (let count = 0; count < VISITS; count++) visits.push(await openDocument())
  const { perSecond, blank } = await scrollHistory()
  await stop()
  return {
    first: median(visits.map(({ first }) => first)),
    whole: median(visits.map(({ whole }) => whole)),
    perSecond,
    blank,
  }
}
