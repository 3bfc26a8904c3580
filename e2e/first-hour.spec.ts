import type { Page } from '@playwright/test'
import { answerByPhone, next, phones } from './phone'
import { button, pressNotice, rowOf } from './steps'
import { expect, test } from './test'
import { countVoices, listenIn } from './voice'

const sheet = (page: Page, name: string) => page.getByRole('dialog', { name })
const message = (page: Page) => page.getByRole('textbox', { name: /^Message / })
const postOf = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

async function join(page: Page, name: string) {
  await answerByPhone(page, 'Join Tolva', phones.unknown)
  await button(page, 'Skip').click()
  await page.getByPlaceholder('Enter Username').fill(name)
  await next(page).click()
  await button(page, 'Create Account').click()
}

async function findPlayers(page: Page) {
  await button(page, 'Find Players').click()
  await button(page, 'VALORANT').click()
  await button(page, 'Set your preferences').click()
  for (const agent of ['Ember', 'Volt', 'Tide']) await page.getByRole('checkbox', { name: agent }).click()
  await button(page, 'Save').last().click()
  await button(page, 'Find Players').click()
}

test('a newcomer’s first hour, from joining to talking with a friend', async ({ page, person, signedIn, local }) => {
  test.slow()
  await local.matchmaking({ aloneMs: 1e9 }) // only these two find each other
  const ben = await person()
  for (const one of [page, ben]) await listenIn(one)
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await page.goto('/')
  await join(page, 'newcomer')

  await test.step('connects a game', async () => {
    const popup = page.waitForEvent('popup')
    await button(page, 'VALORANT').click()
    await (await popup).getByText('Larkspur#EUW').click()
    await button(page, "Let's Play").click()
    await button(page, "I don't want to invite my friends").click()
    await expect(page.getByText('Successfully Connected')).toBeVisible()
    await button(page, 'Close').click()
  })

  await test.step('finds a friend', async () => {
    await button(page, 'Gather your friends').click()
    await page.getByPlaceholder('Search users on Tolva').fill('ben')
    await button(page, 'Add ben').click()
    await button(ben, 'Alerts, 1').click()
    await button(ben, 'Accept').click()
    await expect(page.getByRole('listitem')).toContainText('Friends')
    await button(page, 'Back').click()
    await button(ben, 'Back').click()
  })

  await test.step('posts, and answers the first comment', async () => {
    await button(page, 'Create').click()
    await button(page, 'Create Post').click()
    await page.getByRole('textbox', { name: /Type Something/ }).fill('Who plays VALORANT?')
    await button(page, 'Post').click()
    await expect(postOf(page, 'Who plays VALORANT?')).toBeVisible()

    await ben.reload()
    await button(postOf(ben, 'Who plays VALORANT?'), 'Comments: 0').click()
    await ben.getByPlaceholder('Comment as ben').fill('Me!')
    await button(ben, 'Post').click()
    await button(page, 'ben commented on your post').click()
    await page.getByPlaceholder('Comment as newcomer').fill('On my way')
    await button(page, 'Post').click()
    await expect(page.getByTestId('Comment')).toHaveText([/Me!/, /On my way/])
    await expect(page.getByText('Comment posted')).toBeAttached()
    // Else the whole app could scroll a little.
    expect(await page.evaluate(() => document.documentElement.scrollHeight - innerHeight)).toBe(0)
    await button(page, 'Back').click()
  })

  await test.step('chats', async () => {
    await tab(page, 'Messages').click()
    await button(page, 'New message').click()
    await button(page, 'Select ben').click()
    await button(page, 'Next').click()
    await message(page).fill('When do we start?')
    await button(page, 'Send').click()
    await button(ben, /When do we start/).click()
    await message(ben).fill('Now!')
    await button(ben, 'Send').click()
    await expect(page.getByText('Now!')).toBeVisible()
    await button(page, 'Back').click()
  })

  await test.step('enters a community and its event', async () => {
    await tab(page, 'Discover').click()
    await page.getByRole('textbox', { name: 'Search Tolva' }).fill('block')
    await button(page, 'Block by Block').click()
    await button(page, 'Join Community').click()
    await button(page, 'Accept & Join').click()
    await page.getByRole('main').getByRole('tab', { name: 'Events' }).last().click()
    await button(page, /^Spring Cup/).click()
    await expect(button(page, 'Joined')).toBeVisible() // the community that the event requires
    await button(page, 'Join').click()
    await page.getByRole('checkbox').click()
    await button(page, 'Join').click()
    await button(page, 'back to event').click()
    await button(page, 'Back').click()
    await expect(button(page, /^Spring Cup.*Joined/)).toBeVisible()
    await tab(page, 'Home').click()
  })

  await test.step('founds a group', async () => {
    await button(page, 'Friends').click()
    await button(page, 'Create Group').last().click()
    const name = page.getByRole('textbox', { name: 'Group Name' })
    await name.fill('First Light')
    await name.press('Enter')
    await button(page, 'Skip').click()
    await button(page, 'Confirm').click()
    await button(page, 'Invite ben').click()
    const isPressed = pressNotice(ben, 'newcomer invited you to First Light')
    await button(page, 'Done').first().click()
    await isPressed
    await button(ben, 'Accept').click()
    await expect(button(page, 'Online ben')).toBeVisible()
  })

  await test.step('finds players, and talks', async () => {
    for (const one of [page, ben]) {
      await one.goto('/')
      await findPlayers(one)
    }
    for (const one of [page, ben]) await button(sheet(one, 'Looking For Group'), 'Accept').click()
    for (const one of [page, ben]) await button(sheet(one, 'Lobby'), 'Join with Voice').click()
    await expect(rowOf(page, 'ben').getByText('in voice chat')).toBeVisible()
    await expect.poll(() => Promise.all([page, ben].map(countVoices))).toEqual([1, 1])
  })
})
