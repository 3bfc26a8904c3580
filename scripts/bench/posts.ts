import { startWebApp } from '../web-app'

const SLOWDOWN = 4
const DISTANCE = 60_000

/**
 * Measures what each further post of Home costs the main thread of a slow phone, in milliseconds: script alone, and all
 * work. Uses the thread's own CPU time, which other programs hardly affect.
 */
export async function measurePosts(build = 'dist-web') {
  const { url, local, openBrowser, stop } = await startWebApp(build)
  await local.posts(500)
  const { page, devTools } = await openBrowser('ana')
  await page.goto(url)
  await page.getByRole('article').first().waitFor()
  await page.waitForTimeout(3000) // for background loading

  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' })
  const read = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics')
    const seconds = (wanted: string) => metrics.find(({ name }) => name === wanted)?.value ?? 0
    const pages = (await local.requests()).filter(({ path }) => path.startsWith('/home-feed-more'))
    return { script: seconds('ScriptDuration'), all: seconds('TaskDuration'), posts: pages.length * 7 }
  }
  const before = await read()
  const thumb = { x: 195, y: 500, gestureSourceType: 'mouse' } as const
  await devTools.send('Input.synthesizeScrollGesture', { ...thumb, yDistance: -DISTANCE, speed: 5000 })
  const after = await read()
  await stop()
  const posts = after.posts - before.posts
  const perPost = (seconds: number) => (seconds * 1000 * SLOWDOWN) / posts
  return { script: perPost(after.script - before.script), all: perPost(after.all - before.all) }
}
