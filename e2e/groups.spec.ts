import type { Page } from '@playwright/test'
import { button, pressNotice, pressTwice } from './steps'
import { expect, test } from './test'

async function enterGroup(page: Page, name: string) {
  await page.goto('/')
  await button(page, 'Friends').click()
  await page.getByText(name, { exact: true }).click()
  await expect(page.getByText('Activity', { exact: true })).toBeVisible()
}

test('ana creates a group, and ben joins by her invitation', async ({ page: ana, person, signedIn, local }) => {
  const ben = await person()
  await signedIn(ana, 'ana')
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await ana.goto('/')
  await button(ana, 'Friends').click()
  await button(ana, 'Create Group').click()
  const name = ana.getByRole('textbox', { name: 'Group Name' })
  await name.fill('sunday squad')
  await name.press('Enter')
  await expect(ana.getByText('Group name is already taken')).toBeVisible()
  await name.fill('Lads ')
  await name.press('Enter')
  await button(ana, 'Skip').click()
  await local.fail({ method: 'POST', path: '/groups', status: 0, afterwards: true }) // made, but the response is lost
  await button(ana, 'Confirm').click()

  await button(ana, 'Invite ben').click()
  await pressTwice(button(ana, 'Done').first()) // the second press would land on "Undo"
  await expect(ana.getByText('Users invited to group')).toBeVisible()
  const isPressed = pressNotice(ben, 'ana invited you to Lads')
  await ana.reload() // before the banner has gone
  await isPressed
  await button(ben, 'Accept').click()
  await expect(ben.getByText('Lads', { exact: true }).last()).toBeVisible()

  await enterGroup(ana, 'Lads')
  await expect(button(ana, 'Online ben')).toBeVisible()
  const invitations = (await local.requests()).filter(({ path }) => path.startsWith('/group-invites/'))
  expect(invitations.map(({ user }) => user)).toEqual(['ana', 'ben'])
})

test('changes in a group reach its other members, and a removed member loses access to its page', async ({
  page: ana,
  person,
  signedIn,
}) => {
  const [ben, cara] = [await person(), await person()]
  for (const [page, username] of [
    [ana, 'ana'],
    [ben, 'ben'],
    [cara, 'cara'],
  ] as const) {
    await signedIn(page, username)
    await enterGroup(page, 'Sunday Squad')
  }
  await button(ben, 'Create Post').click()
  await ben.getByRole('textbox').fill('Seven o’clock?')
  await button(ben, 'Post').click()
  await expect(ana.getByText('Seven o’clock?')).toBeVisible()

  await button(ana, 'Group Details').click()
  await button(ana, 'Members').click()
  await button(ana, 'Manage Roles').click()
  await button(ana, 'cara: Member').click()
  await button(ana, 'Banned').click()
  await expect(button(ana, 'cara: Banned')).toBeVisible()
  await button(ana, 'cara: Banned').click()
  await expect(button(ana, 'Member')).toBeDisabled()
  await button(ana, 'Unban').click()
  await expect(button(ana, 'cara: Banned')).toBeHidden()
  await expect(cara.getByText('Nothing to show here.')).toBeVisible()
  await expect(cara.getByText('Seven o’clock?')).toBeHidden()

  await button(ana, 'ben: Member').click()
  await button(ana, 'Admin').click()
  await button(ana, 'Continue').click()
  await button(ben, 'Group Details').click()
  await expect(ben.getByText('Change Photo')).toBeVisible()
  await button(ben, 'Members').click()
  await button(ben, 'Manage Roles').click()
  for (const fixed of ['ana: Owner', 'ben: Admin']) await expect(button(ben, fixed)).toBeDisabled()
  await button(ben, 'Back').last().click()
  await button(ben, 'Invite Members').click()
  await expect(button(ben, /^Invite /).first()).toBeVisible()
  await expect(button(ben, 'Invite ana')).toBeHidden() // she is in
  await button(ben, 'Back').last().click()
  await button(ben, 'Back').last().click()
  await button(ben, 'Leave Group').click()
  await button(ben, 'Leave').click()
  await expect(ben.getByText('Activity', { exact: true })).toBeHidden()
  await expect(button(ana, 'ben: Admin')).toBeHidden()

  await button(ana, 'Back').last().click()
  await button(ana, 'Back').last().click()
  await button(ana, 'Delete Group').click()
  const question = ana.getByRole('alertdialog')
  await question.getByRole('textbox').fill('sunday squad ')
  await button(question, 'Delete').click()
  await expect(question).toContainText('This can’t be undone.')
  await button(question, 'Confirm').click()
  await expect(ana.getByText('Sunday Squad', { exact: true })).toHaveCount(0)
})

test('a lobby that one member creates can be joined from the group’s page', async ({ page: ana, person, signedIn }) => {
  const cara = await person()
  await signedIn(ana, 'ana')
  await signedIn(cara, 'cara')
  await enterGroup(cara, 'Sunday Squad')
  await enterGroup(ana, 'Sunday Squad')
  await button(ana, /Create\s+Lobby/).click()
  await button(ana, 'Select ben').click()
  await button(ana, 'Send Invite').click()

  await button(cara, /^Just chatting/).click()
  await button(cara, 'Join Lobby').click()
  await expect(cara.getByText("Ana's Lobby")).toBeVisible()
})
