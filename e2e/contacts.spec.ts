import type { Page } from '@playwright/test'
import { button } from './steps'
import { expect, test } from './test'

type Contact = { name: string[]; tel: string[] }

/** Simulates the contact picker, which only some mobile browsers have. An empty choice means that it was cancelled. */
const addContactPicker = (page: Page, ...choices: Contact[][]) =>
  page.addInitScript((choices) => {
    Object.defineProperty(navigator, 'contacts', { value: { select: async () => choices.shift() } })
  }, choices)

async function openInvitation(page: Page) {
  await page.goto('/')
  await button(page, 'Friends').click()
  await button(page, 'Add Friends').click()
  await button(page, 'Invite from contacts').click()
}

const contacts: Contact[] = [
  { name: ['Wren Holloway'], tel: ['+1 201 555 0229', '(201) 555-0229'] }, // somebody to add
  { name: ['Ben Okafor'], tel: ['2015550124'] }, // a friend
  { name: ['Gray Heron'], tel: ['2015550227'] }, // already has a friend request
  { name: ['Dina Poe'], tel: ['2025550102', '+44 20 7946 0018'] },
  { name: [], tel: ['2025550103'] },
]

test('users among the contacts are added, all others invited by message', async ({ page, signedIn, local }) => {
  await addContactPicker(page, contacts)
  await signedIn(page, 'ana')
  await local.fail({ method: 'POST', path: '/upload-contacts', status: 400 })
  await openInvitation(page)
  await button(page, 'Invite Friends').click()
  await button(page, 'Try again').click()

  await button(page, 'Add wren').click()
  await expect(page.getByText('Requested', { exact: true })).toBeVisible()
  await expect(page.getByText('Gray Heron')).toBeHidden()
  await expect(button(page, 'Invite Ben Okafor')).toBeHidden()
  await expect(page.getByText('2079460018')).toBeVisible()
  const uploads = (await local.requests()).filter(({ path }) => path === '/upload-contacts')
  expect(uploads.map(({ body }) => (body as { contacts: object[] }).contacts.length)).toEqual([6, 6])

  await button(page, 'Invite Dina Poe').first().click()
  await expect(button(page, 'Invited Dina Poe')).toHaveCount(1)
  await page.getByPlaceholder('Search Users...').fill('WREN')
  await expect(page.getByText('Dina Poe')).toBeHidden()
  await expect(button(page, 'Invite Wren Holloway')).toBeVisible()
})

test('without access to the contacts, friends are invited by a link', async ({ page, signedIn }) => {
  await addContactPicker(page, [], contacts)
  await signedIn(page, 'ana')
  await openInvitation(page)
  await button(page, 'Invite Friends').click()
  await button(page, 'Invite friends by...').click()
  await expect(page.getByRole('alertdialog')).toContainText('Join me on Tolva!')
  await button(page.getByRole('alertdialog'), 'OK').click()
  await button(page, 'Invite Friends').click()
  await expect(page.getByText('Dina Poe').first()).toBeVisible()
})
