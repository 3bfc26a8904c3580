import type { Locator, Page } from '@playwright/test'
import { findBarriers } from './barriers'
import { askAs } from './gather'
import { phones } from './phone'
import { home } from './places'
import { button } from './steps'
import { expect, test } from './test'

/**
 * Moves the focus to an element by the Tab key. The tabs precede the page, so this goes backwards to them. After a
 * start, when nothing has the focus, it goes forwards: backwards would lead through the whole feed.
 */
async function reach(page: Page, role: 'button' | 'tab' | 'textbox', name: string | RegExp) {
  const target = page.getByRole(role, { name }).first()
  await expect(target).toBeVisible()
  const isFocused = () => target.evaluate((element) => element === document.activeElement)
  const isInPage = await page.evaluate(() => document.activeElement !== document.body)
  const key = role === 'tab' && isInPage ? 'Shift+Tab' : 'Tab'
  for (let steps = 0; steps < 60 && !(await isFocused()); steps++) await page.keyboard.press(key)
  await expect(target).toBeFocused({ timeout: 1000 })
}

async function choose(page: Page, name: string | RegExp, role: 'button' | 'tab' = 'button') {
  await reach(page, role, name)
  await page.keyboard.press('Enter')
}

/** Whether nothing covers the element's centre. */
const isSeen = (target: Locator) =>
  target.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect()
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2))
  })

test('ana signs in and chats by keyboard alone', async ({ page, server }) => {
  await page.goto('/')
  await expect(button(page, 'Login')).toBeVisible()
  expect(await findBarriers(page)).toEqual([])
  await choose(page, 'Login')
  await reach(page, 'textbox', 'Phone number')
  await page.keyboard.type(phones.ana)
  await page.keyboard.press('Enter')
  await reach(page, 'textbox', /code/)
  await page.keyboard.type('123456')
  await expect(home(page)).toBeVisible()
  expect(await findBarriers(page)).toEqual([])

  await choose(page, /^Messages/, 'tab')
  await choose(page, /^ben\b(?!,)/)
  await expect(page).toHaveTitle('ben – Tolva')
  await reach(page, 'textbox', /^Message /)
  await page.keyboard.type('Are you there?')
  await choose(page, 'Send')
  await expect(page.getByRole('textbox', { name: /^Message / })).toBeFocused()
  const news = page.getByRole('log')
  await expect(news).toContainText('Are you there?')
  await (await askAs(server.url, 'ben'))('POST', '/dm-contexts/chat-ana-ben/dm', { text: 'Always.' })
  await expect(news).toContainText('Always.')
  expect(await findBarriers(page)).toEqual([])

  await choose(page, 'Back')
  await expect(page.getByRole('heading', { name: 'Messages' })).toBeFocused() // the chat's row has moved
})

test('ana finds players and opens their lobby by keyboard alone', async ({ page, signedIn, local }) => {
  await local.matchmaking({ aloneMs: 1000 })
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeFocused() // not only after the endless feed
  await choose(page, 'Find Players')
  await choose(page, 'Call of Duty')
  await choose(page, 'Find Players')
  await expect(page.getByRole('alert')).toContainText('Group Found')
  await expect(button(page, 'Accept')).toBeFocused()
  await page.keyboard.press('Enter')
  const lobby = page.getByRole('dialog', { name: 'Lobby' })
  await expect(lobby).toBeVisible()
  expect(await findBarriers(page)).toEqual([])
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: 'Tolva', level: 1 })).toBeFocused() // the search’s pages have gone

  await page.goto('/')
  await choose(page, 'View Lobby') // before the feed
  await expect(lobby).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(button(page, 'View Lobby')).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Enter')
  await page.keyboard.press('Tab')
  await expect(button(page, 'Create Post')).toBeFocused()
})

test('the focus stays close by when a pressed button disappears', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await choose(page, /^Alerts/)
  await choose(page, 'Accept')
  await expect(button(page, /^Request .* osk wants to be your friend$/)).toBeFocused()
  await page.goto('/')
  await choose(page, /^Messages/, 'tab')
  await choose(page, 'New message')
  await choose(page, 'Select cara')
  await choose(page, 'Next')
  await expect(page.getByRole('heading', { name: 'cara' })).toBeFocused() // below the page that has gone
  await choose(page, 'Actions')
  await choose(page, 'Mute Notifications')
  await expect(button(page, 'Unmute Notifications')).toBeFocused()
})

test('closing a sheet, notice or page moves the focus to something on screen', async ({ page, signedIn, server }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const create = button(page, 'Create')
  await create.press('Enter')
  await button(page, 'Create Lobby').press('Enter')
  await button(page, 'Just chatting Lobby Type').press('Enter')
  await button(page, 'Next').press('Enter')
  await button(page, 'Select rowan').press('Enter')
  await button(page, 'Send Invite').press('Enter')
  await expect(page.getByRole('dialog', { name: 'Lobby', exact: true })).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(create).toBeFocused() // the pressed menu items are hidden by now

  const ben = await askAs(server.url, 'ben')
  await ben('POST', '/dm-contexts/chat-ana-ben/dm', { text: 'Are you there?' })
  await button(page, 'Dismiss').focus()
  await ben('POST', '/dm-contexts/chat-ana-ben/dm', { text: 'Still there?' })
  await expect(button(page, /Still there/)).toBeVisible()
  await expect(button(page, 'Dismiss')).toBeFocused() // that of the newer notice
  await page.keyboard.press('Enter')
  await expect(create).toBeFocused()

  await page.goto('/')
  await choose(page, 'Discover', 'tab')
  await button(page, 'See All').first().focus()
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Tolva', level: 1 })).toBeFocused()

  await page.goto('/open?linkType=userMedia&userId=user-ana&mediaId=post-1')
  await button(page, 'Reply').first().press('Enter')
  await button(page, 'Cancel').press('Enter')
  await expect(page.getByPlaceholder(/^Comment as/)).toBeFocused()
})

test('screen readers find titles, names and landmarks on the main pages', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  const barriers: Record<string, string[]> = {}
  const look = async (name: string) => {
    await page.waitForTimeout(1000) // for what loads
    const found = await findBarriers(page)
    if (found.length) barriers[name] = found
  }
  await page.goto('/')
  for (const name of ['Discover', 'Events', 'Messages', 'Profile', 'Home']) {
    await page.getByRole('tab', { name }).click()
    if (name === 'Discover') await expect(page).toHaveTitle('Discover – Tolva') // its bar has a field instead
    await look(name)
  }
  await button(page, /^Alerts/).click()
  await look('Alerts')
  for (const [link, title] of [
    ['userProfile&userId=user-ben', 'ben'],
    ['userMedia&userId=user-ana&mediaId=post-1', 'Comments'],
    ['community&communityId=healers-union', 'Healers’ Union'],
    ['communityEvent&eventId=event-spring-cup', 'Event Details'],
    ['communityEvent&eventId=event-gone', 'Oops!'],
  ] as const) {
    await page.goto(`/open?linkType=${link}`)
    await expect(page.getByRole('heading', { name: title, level: 1 })).toBeFocused()
    await look(link)
  }
  expect(barriers).toEqual({})
})

test('pages, steps and the friends’ drawer get the focus when they open', async ({ page, signedIn }) => {
  const heading = (name: string | RegExp) => page.getByRole('heading', { name })
  await signedIn(page, 'ana')
  await page.goto('/')
  await button(page, 'Friends').press('Enter')
  await expect(page.getByRole('dialog', { name: 'Friends' })).toBeFocused()
  await button(page, 'Settings').press('Enter')
  await button(page, 'Log Out').press('Enter')
  await button(page.getByRole('alertdialog'), 'Cancel').press('Enter')
  await expect(button(page, 'Log Out')).toBeFocused()

  await button(page, /^Games/).press('Enter')
  await expect(heading('Add your games')).toBeFocused()
  await button(page, 'Minecraft').press('Enter')
  await button(page.getByRole('dialog'), 'PlayStation').press('Enter')
  await expect(heading('Link Your Account')).toBeFocused()
  await page.goBack()
  await page.goBack()
  await button(page, 'Manual Game Connection').press('Enter')
  await expect(heading('Manual Game Connection')).toBeFocused()
  await page.goBack()
  await button(page, 'Manage Account').press('Enter')
  await button(page, 'Delete Account').press('Enter')
  await page.getByRole('radio', { name: 'Need a break' }).press('Space')
  await button(page, 'Next').press('Enter')
  await expect(heading('Please briefly describe your reason below:')).toBeFocused()
  await button(page, 'Next').press('Enter')
  await expect(heading(/^Deleting your account will erase/)).toBeFocused()
  await button(page, 'Back').press('Enter')
  await expect(heading('Please briefly describe your reason below:')).toBeFocused()

  await page.goto('/open?linkType=userProfile&userId=user-ben')
  await button(page, 'Actions').press('Enter')
  await button(page, 'Report').press('Enter')
  await expect(heading('Report ben')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(button(page, 'Actions')).toBeFocused() // not the sheet between them
})

test('in a group chat screen readers read out each message’s sender once', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.getByRole('tab', { name: /^Messages/ }).click()
  await button(page, /see you later/).press('Enter')
  await expect(page.getByText('rude but fair')).toBeVisible()
  const heard = await page.getByRole('main').ariaSnapshot()
  expect(heard).toContain('button "cara"\n')
  expect(heard).not.toContain('text: cara\n')
})

test('colours and dots have text for screen readers, and a profile’s communities are links', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.getByRole('tab', { name: /^Messages/ }).click()
  await expect(button(page, /^Unread/).first()).toBeVisible()
  await page.goto('/open?linkType=communityEvent&eventId=event-autumn-invitational')
  await expect(button(page, /^Met/).first()).toBeAttached()
  await expect(button(page, /^Open Follow/)).toBeAttached()
  await page.goto('/open?linkType=userProfile&userId=user-ben')
  await page.getByRole('link', { name: /^Night Owls/ }).press('Enter')
  await expect(page.getByRole('heading', { name: 'Night Owls', level: 1 })).toBeFocused()
})

test('icons and the focus are visible in forced colours, and no bar hides the focus', async ({ page, signedIn }) => {
  await page.emulateMedia({ forcedColors: 'active', colorScheme: 'dark' })
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect(button(page, 'Applaud').first().locator('path')).toHaveCSS('fill', 'rgb(255, 255, 255)')
  const hidden: string[] = []
  const bar = (await page.getByRole('navigation').boundingBox())?.y ?? 0
  await button(page, 'Find Players').focus()
  for (let steps = 0; steps < 25; steps++) {
    await page.keyboard.press('Tab')
    const focused = page.locator(':focus')
    const { y = 0, height = 0 } = (await focused.boundingBox()) ?? {}
    if (height < 100 && y + height > bar) hidden.push(await focused.innerText())
  }
  expect(hidden).toEqual([])

  const seeOnWayBack = async (from: Locator, to: Locator) => {
    await from.press('Tab')
    await to.focus()
    await expect.poll(() => isSeen(to)).toBe(true)
  }
  await page.goto('/open?linkType=communityEvent&eventId=event-spring-cup')
  await expect(button(page, 'Join').last()).toHaveCSS('border', '1px solid rgb(255, 255, 255)') // its fill has gone
  await page.goto('/open?linkType=communityEvent&eventId=event-autumn-invitational')
  await seeOnWayBack(button(page, 'Add a comment...'), button(page, 'VALORANT')) // tabs stay above it
  await page.goto('/open?linkType=userProfile&userId=user-ben')
  await seeOnWayBack(button(page, 'Applaud').nth(4), button(page, 'Message')) // scrolls away

  await page.goto('/')
  await button(page, /^Alerts/).press('Enter')
  await expect(button(page, 'All')).toHaveCSS('border', '1px solid rgb(255, 255, 255)')
  await expect(page.getByTestId('Unread').first()).not.toHaveCSS('background-color', 'rgb(0, 0, 0)')
  await page.goto('/?linkType=matchDetails&gameId=valorant-id&userId=user-ana&matchId=valo-1')
  const colors = page.getByRole('button', { description: /team/i }).locator('> :first-child')
  await expect(colors).toHaveCount(10)
  expect(new Set(await colors.evaluateAll((all) => all.map((one) => getComputedStyle(one).backgroundColor))).size).toBe(
    2,
  )

  await page.emulateMedia({ forcedColors: 'active', colorScheme: 'light' })
  await page.goto('/')
  await expect(button(page, 'Create').locator('path')).toHaveCSS('fill', 'rgb(0, 0, 0)') // the blue below it has gone
  await button(page, 'Friends').press('Enter')
  const presence = page.getByRole('img', { name: 'Online' }).first().locator('*').last()
  await expect(presence).not.toHaveCSS('background-color', 'rgb(255, 255, 255)')
  await button(page, 'Settings').press('Enter')
  await button(page, 'Log Out').press('Enter')
  const cancel = button(page.getByRole('alertdialog'), 'Cancel')
  await cancel.focus()
  await expect(cancel).toHaveCSS('outline', / solid 2px$/)
  await page.goto('/open?linkType=community&communityId=healers-union')
  await expect(button(page, 'Create Post').locator('path')).toHaveCSS('fill', 'rgb(0, 0, 0)')
})
