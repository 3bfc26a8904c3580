import type { Page } from '@playwright/test'
import { gather } from './gather'
import { button, lobbyCard, openSettings } from './steps'
import { expect, test } from './test'
import { isMicrophoneOpen, listenIn } from './voice'

/** Chooses "Stay" whenever the browser asks before leaving. The returned function counts the prompts. */
function stay(page: Page) {
  let questions = 0
  page.on('dialog', (dialog) => {
    questions++
    void dialog.dismiss()
  })
  return () => questions
}

test('the browser asks before it closes a tab with something half-written, and only then', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await openSettings(page)
  await button(page, 'Send Feedback').click()
  await page.getByText('Random Cool Idea').click()
  const idea = page.getByRole('textbox')
  const questions = stay(page)

  await idea.fill('A button that waves')
  await page.close({ runBeforeUnload: true })
  await expect.poll(questions).toBe(1)
  await expect(idea).toHaveValue('A button that waves')

  await idea.clear()
  await Promise.all([page.waitForEvent('close'), page.close({ runBeforeUnload: true })])
  expect(questions()).toBe(1)
})

test('an extra "Back" on Home asks before it ends a call', async ({ page, signedIn, server }) => {
  await gather(server.url, 'ana')
  await listenIn(page)
  await signedIn(page, 'ana')
  await page.goto('/')
  await lobbyCard(page).click()
  await button(page.getByRole('dialog'), 'Join with Voice').click()
  await expect(button(page, 'Leave Voice')).toBeVisible()
  const questions = stay(page)

  await page.evaluate(() => history.back())
  await expect(page.getByRole('dialog')).toBeHidden()
  for (const asked of [1, 2]) {
    await page.evaluate(() => history.back())
    await expect.poll(questions).toBe(asked)
    expect(await isMicrophoneOpen(page)).toBe(true)
  }
})
