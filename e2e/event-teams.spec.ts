import type { Page } from '@playwright/test'
import { button } from './steps'
import { expect, test } from './test'

const openEvent = (page: Page, event: string) => page.goto(`/open?linkType=communityEvent&eventId=event-${event}`)
const openTeams = async (page: Page) => {
  await button(page, 'Join').last().click()
  await button(page, /Full Team/)
    .last()
    .click()
}
const choose = async (page: Page, action: string, answer?: string) => {
  await button(page, new RegExp(`^${action}`)).click()
  if (answer) await button(page.getByRole('alertdialog'), answer).click()
}

test('ana creates a team, ben joins, and she makes him its leader and leaves', async ({ page, person, signedIn }) => {
  await signedIn(page, 'ana')
  await openEvent(page, 'duo-night')
  await openTeams(page)
  await page.getByRole('textbox', { name: 'Team name' }).fill('Owls')
  await expect(page.getByText('Success! This team name is available')).toBeVisible()
  await button(page, 'next').click()
  await button(page, 'Select ben').click()
  await page.getByRole('checkbox').click()
  await button(page, 'Create & Join').click()
  await expect(page.getByText('Your Role: Leader')).toBeVisible()
  await expect(page.getByText('Pending', { exact: true })).toBeVisible()

  const ben = await person()
  await signedIn(ben, 'ben')
  await openEvent(ben, 'duo-night')
  await openTeams(ben)
  await button(ben, /Owls/).click()
  await ben.getByRole('checkbox').click()
  await button(ben, 'Accept & Join').click()
  await expect(ben.getByText('You have successfully joined Duo Night. GLHF!')).toBeVisible()
  await button(ben, 'back to event').click()
  await expect(ben.getByText('Your Role: Member')).toBeVisible()
  await button(ben, 'Messages').last().click()
  await ben.getByRole('textbox', { name: 'Message' }).fill('Warm-up at eight?')
  await button(ben, 'Send').click()
  await button(ben, 'Back').last().click()

  await expect(button(page, /ben\s*Member/)).toBeVisible() // without a reload
  await button(page, 'Back').last().click()
  await expect(button(page, 'Joined')).toBeVisible()
  await button(page, 'Team: Owls').click()
  await expect(button(page, /^Messages/).last()).toContainText('1')
  await button(page, /ben\s*Member/).click()
  await choose(page, 'Promote to team leader')
  await expect(page.getByText('Your Role: Member')).toBeVisible()
  await expect(ben.getByText('Your Role: Leader')).toBeVisible() // without a reload
  await button(page, 'Actions').last().click()
  await choose(page, 'Leave team', 'Leave')
  await expect(page.getByText('Not Joined')).toBeVisible()
})
