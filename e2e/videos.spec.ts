import type { Locator, Page } from '@playwright/test'
import { button } from './steps'
import { expect, test } from './test'

const postWith = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text })

const stateOf = (video: Locator) =>
  video.evaluate(({ paused, muted, currentTime }: HTMLVideoElement) => ({
    isPlaying: !paused && currentTime > 0,
    muted,
    at: Math.round(currentTime),
  }))

test('a video autoplays muted, and stays paused at its position after leaving full screen', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const post = postWith(page, 'One more ranked game')
  await post.scrollIntoViewIfNeeded()
  const video = post.locator('video')
  await expect.poll(() => stateOf(video)).toEqual({ isPlaying: true, muted: true, at: expect.any(Number) })

  await button(post, 'Video controls').click()
  await button(post, 'Pause').click()
  await expect.poll(() => stateOf(video)).toMatchObject({ isPlaying: false })
  await button(post, 'Full screen').click()

  const fullScreen = page.getByRole('dialog')
  const bar = fullScreen.getByRole('slider', { name: 'Position' })
  const { width = 0, height = 0 } = (await bar.boundingBox()) ?? {}
  await bar.click({ position: { x: width / 2, y: height / 3 } })
  await expect.poll(() => stateOf(fullScreen.locator('video'))).toMatchObject({ isPlaying: false, at: 7 })
  await button(fullScreen, 'Play').click()
  await expect.poll(() => stateOf(fullScreen.locator('video'))).toMatchObject({ isPlaying: true })
  await button(fullScreen, 'Pause').click()
  await expect.poll(() => stateOf(fullScreen.locator('video'))).toMatchObject({ isPlaying: false })
  const { at } = await stateOf(fullScreen.locator('video'))
  await button(fullScreen, 'Back').click()
  await expect(fullScreen).toBeHidden()
  const stayed = await stateOf(video)
  expect(stayed.isPlaying).toBe(false)
  expect(Math.abs(stayed.at - at)).toBeLessThanOrEqual(1) // half a second may be rounded either way
})

for (const way of ['a press', 'a reconnect'])
  test(`a video that does not load says so, and plays after ${way}`, async ({ page, signedIn }) => {
    await page.route('**/*.mp4', (route) => route.abort(), { times: 1 })
    await signedIn(page, 'ana')
    await page.goto('/')
    const post = postWith(page, 'One more ranked game')
    await post.scrollIntoViewIfNeeded()
    await expect(post.getByText('This video can’t be played right now.')).toBeVisible()
    if (way === 'a press') await button(post, 'Try again').click()
    else for (const isOffline of [true, false]) await page.context().setOffline(isOffline)
    await expect.poll(() => stateOf(post.locator('video'))).toMatchObject({ isPlaying: true })
  })

for (const way of ['refuses to start', 'pauses as soon as it has loaded'])
  test(`a video that the browser ${way} shows "Play", and others still autoplay`, async ({ page, signedIn }) => {
    await page.addInitScript((isRefused) => {
      const { play } = HTMLMediaElement.prototype
      HTMLMediaElement.prototype.play = async function () {
        if (isRefused) throw new DOMException('', 'NotAllowedError')
        await play.call(this)
        this.pause()
      }
      const allow = () => Object.assign(HTMLMediaElement.prototype, { play })
      window.addEventListener('pointerdown', allow, true)
    }, way === 'refuses to start')
    await signedIn(page, 'ana')
    const post = postWith(page, 'One more ranked game')
    const open = async () => {
      await page.goto('/')
      await post.scrollIntoViewIfNeeded()
      await expect(button(post, 'Play')).toBeVisible()
    }
    await open()
    await post.getByRole('button', { name: /^Comments/ }).click()
    await expect.poll(() => stateOf(page.locator('video').last())).toMatchObject({ isPlaying: true })

    await open()
    await button(post, 'Play').click()
    await expect.poll(() => stateOf(post.locator('video'))).toMatchObject({ isPlaying: true })
  })

test('an uploaded clip shows its first frame, at full width, before it plays', async ({ page, signedIn }) => {
  await page.setViewportSize({ width: 600, height: 900 }) // wider than the clip
  await signedIn(page, 'ana')
  await page.goto('/')
  await button(page, 'Create').click()
  await button(page, 'Create Post').click()
  await button(page, 'add media').click()
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'Gallery').click()])
  await chooser.setFiles('server/videos/castle-run.mp4')
  await expect(button(page, 'remove media')).toBeVisible()
  await page.getByRole('textbox').fill('My castle')
  await button(page, 'Post').click()

  const post = postWith(page, 'My castle')
  const picture = post.locator('video').last() // below it, the clip gets ready to play
  await expect.poll(() => picture.evaluate((video: HTMLVideoElement) => video.readyState)).toBeGreaterThan(1)
  expect(await stateOf(picture)).toMatchObject({ isPlaying: false })
  const widthOf = async (part: Locator) => (await part.boundingBox())?.width ?? Number.NaN
  const isCovered = async () => (await widthOf(picture)) >= (await widthOf(button(post, 'Video controls')))
  await expect.poll(isCovered).toBe(true) // the clip may just take the picture's place
})
