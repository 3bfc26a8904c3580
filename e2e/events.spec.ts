import type { Page } from '@playwright/test'
import { openPages } from './places'
import { button, closeFailure, pressTwice } from './steps'
import { expect, test } from './test'

const openEvents = async (page: Page) => {
  await page.goto('/')
  await page.getByRole('tab', { name: /events/i }).click()
}
const linkTo = (event: string) => `/open?linkType=communityEvent&eventId=event-${event}`

test('ana finds an event, picks a side, is refused once, joins, and leaves again', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await openEvents(page)
  const filter = button(page, 'VALORANT')
  await filter.click()
  await expect(button(page, 'Save Event: Duo Night')).toBeVisible()
  await expect(button(page, 'Save Event: Coffee Break Cup')).toBeHidden()
  await filter.click()
  await button(page, /Two Sides/)
    .first()
    .click()
  await expect(page.getByText('Not Joined')).toBeVisible()
  await button(page, 'Join').last().click()
  await expect(button(page, 'Join')).toBeDisabled()

  await button(page, /Pick a Side/)
    .last()
    .click()
  await button(page, 'Select').first().click()
  await button(page.getByRole('alertdialog', { name: 'Final Selection' }), 'Select').click()
  await expect(page.getByText(/Team\s+Updated/)).toBeVisible()

  await page.getByRole('checkbox', { name: /solely responsible/ }).click()
  await local.fail({ method: 'POST', path: '/events/*/join', status: 400, body: { code: 'EVENT_JOIN_CLOSED' } })
  await button(page, 'Join').click()
  await page.getByRole('alertdialog', { name: 'Joining event has been closed.' }).getByRole('button').click()
  await button(page, 'Join').click()
  await expect(page.getByRole('dialog', { name: 'Hooray!' })).toContainText('successfully joined Two Sides. GLHF!')
  await button(page, 'back to event').click()
  await expect(page.getByText('You are a member of: Night Owls')).toBeVisible()
  await expect(button(page, 'Join')).toHaveCount(0)

  await button(page, 'Actions').click()
  await button(page, 'Concede and Leave Event').click()
  await button(page.getByRole('alertdialog'), 'Leave').click()
  await expect(page.getByText('Not Joined')).toBeVisible()
})

test('the second press of a double press hits neither the page nor the menu that opened', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await openEvents(page)
  await pressTwice(button(page, /Two Sides/).first(), 0.85) // where the event's page shows its host
  await expect(page.getByText('Not Joined')).toBeVisible()
  await pressTwice(button(page, 'Actions'))
  await button(page, /^Save/).last().click()
  await expect(page.getByText('Event Saved')).toBeVisible()
})

test('a saved event appears under "Saved", and a failed save shows an error', async ({ page, signedIn, local }) => {
  await signedIn(page, 'rowan')
  await local.fail({ method: 'POST', path: '/events/*/save', status: 500, times: 2 })
  await openEvents(page)
  const save = button(page, /^Save Event/).last()
  await save.click()
  await closeFailure(page)
  await save.click()
  await expect(page.getByText('Event Saved')).toBeVisible()

  await page.getByText('VIEW ALL', { exact: true }).first().click()
  await page.getByRole('tab', { name: 'Saved' }).click()
  await expect(page.getByText('No Saved Events')).toHaveCount(0)
})

test('ana changes the community for which she plays', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('banner-war'))
  await button(page, 'Join').last().click()
  await expect(button(page, 'Join')).toBeDisabled() // the event's own page names the same requirement
  for (const name of ['Healers’ Union', 'Night Owls']) {
    await page.getByText('Represent a Community').last().click()
    await button(button(page, new RegExp(name)).last(), 'Select').click()
    if (name === 'Night Owls') await button(page.getByRole('alertdialog', { name: 'Change Community' }), 'Yes').click()
    await expect(page.getByText(/Community\s+Updated/)).toBeVisible()
    await expect(page.getByText('Selected community').last()).toBeVisible()
    await expect(page.getByText(/Community\s+Updated/)).toBeHidden()
  }
  await expect(button(page, /Represent a Community/).last()).toContainText('Night Owls')
})

test('an event that fails to load can be retried, and somebody else’s draft isn’t found', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ben')
  await local.fail({ method: 'GET', path: '/events/event-long-run', status: 400 })
  await page.goto(linkTo('long-run'))
  await button(page, 'Try again').click()
  await expect(page.getByText('As many wins as you can carry')).toBeVisible()

  await page.goto(linkTo('thank-you-cup'))
  await expect(page.getByText('Nothing to show here.')).toBeVisible()
})

test('a comment shows on the event’s page, which opens only once', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('spring-cup'))
  await page.getByText('Add a comment...').click()
  await page.getByRole('textbox').last().fill('Who brings the torches?')
  await button(page, 'Post').click()
  await expect(page.getByPlaceholder('Comment as ana...')).toHaveValue('')
  await expect(page.getByText('Who brings the torches?')).toBeVisible()
  await button(page, 'Back').last().click()
  await expect(page.getByText('Comments (1)')).toBeVisible()
  expect((await openPages(page)).filter((name) => name === 'eventDetailsScreen')).toHaveLength(1)
})

test('ana joins the community that an event requires, then the event', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('spring-cup'))
  await button(page, 'Join').last().click()
  await expect(page.getByText('Entry Requirements').last()).toBeVisible()
  await button(page, 'Join').first().click()
  await button(page, 'Accept & Join').click()
  await page.getByRole('checkbox', { name: /solely responsible/ }).click()
  await button(page, 'Join').click()
  await button(page, 'back to event').click()
  await expect(page.getByText('Joined', { exact: true }).first()).toBeVisible()
  await expect(button(page, 'Join')).toHaveCount(0)
})
