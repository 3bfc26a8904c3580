import { askAs } from '../../e2e/gather'
import { startWebApp } from '../web-app'
import { countFrames } from './scrolling'

const COMMENTS = 1000
/** Pixels, about 450 comments. */
const DISTANCE = 40_000

/** Frames a second in the comments of a much discussed post. */
export async function measureComments(build = 'dist-web') {
  const { url, openBrowser, showNotice, stop } = await startWebApp(build)
  const send = await askAs(url, 'ben')
  const { content } = await send('GET', '/home-feed')
  const about = { object_type: 'user-media', object_id: content[1].id }
  for (let sent = 0; sent < COMMENTS; sent++)
    await send('POST', `/comments/user-media/${about.object_id}`, { comment: `Comment ${sent}` })

  const { page, devTools } = await openBrowser('ana')
  await page.goto(url)
  await (await showNotice(page, 'ana', about)).click()
  await page.getByTestId('Comment').first().waitFor()
  await page.waitForTimeout(3000) // for background loading
  const { perSecond } = await countFrames(page, devTools, DISTANCE)
  await stop()
  return perSecond
}
