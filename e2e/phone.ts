import type { Page } from '@playwright/test'
import { CODE } from 'server/world/people'
import { button } from './steps'

/** Phone numbers as typed in the United States. */
export const phones = { ana: '2015550123', ben: '2015550124', unknown: '2015550199' }

export const phoneField = (page: Page) => page.getByRole('textbox', { name: 'Phone number' })
export const next = (page: Page) => button(page, 'Next')

/** Goes from the landing page to the code step by "Login" or "Join Tolva", and enters the right code. */
export async function answerByPhone(page: Page, way: 'Login' | 'Join Tolva', number: string) {
  await button(page, way).click()
  await phoneField(page).fill(number)
  await next(page).click()
  await page.getByRole('textbox', { name: way === 'Login' ? "What's the code?" : 'Verify your Phone' }).fill(CODE)
}
