import { button, closeFailure, openSettings } from './steps'
import { expect, test } from './test'

test('ana links Twitch after cancelling once, can’t link an account that is taken, and unlinks Twitch', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await openSettings(page)
  await button(page, 'Additional Connections').click()
  const signOn = async (service: string, answer: string) => {
    const window = page.waitForEvent('popup')
    await button(page, service).click()
    await (await window).getByRole('link', { name: answer }).click()
  }

  await signOn('Twitch', 'Cancel')
  await expect(button(page, 'Twitch')).toBeEnabled()
  await signOn('Discord', 'Continue as mothwing')
  await page.getByRole('alertdialog', { name: 'Account already connected' }).getByRole('button').click()
  await local.fail({ method: 'POST', path: '/external-accounts/twitch', status: 0, afterwards: true })
  await signOn('Twitch', 'Continue as larkspur_live')
  await expect(button(page, 'Twitch')).toBeDisabled()

  await button(page, 'Edit').click()
  await local.fail({ method: 'DELETE', path: '/external-accounts/twitch', status: 500, times: 2 })
  for (const isFailing of [true, false]) {
    await button(page, 'Twitch').click()
    const question = page.getByRole('alertdialog', { name: 'Disconnect Account' })
    await expect(question).toContainText('disconnect your Twitch Account?')
    await button(question, 'Confirm').click()
    if (isFailing) await closeFailure(page)
  }
  await button(page, 'Done').click()
  await expect(button(page, 'Twitch')).toBeEnabled()
})
