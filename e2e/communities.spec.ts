import type { Page } from '@playwright/test'
import { answerByPhone, phones } from './phone'
import { landingPage, openPages } from './places'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

const linkTo = (community: string) => `/open?linkType=community&communityId=${community}`
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const openMenu = (page: Page) => button(page, 'Community Menu').click()
const menuItem = (page: Page, name: string) => button(page.getByRole('dialog'), new RegExp(name))

test('a member leaves a community and rejoins from its menu; the owner can’t leave', async ({
  page: ana,
  signedIn,
  local,
}) => {
  await signedIn(ana, 'ana')
  await ana.goto(linkTo('night-owls'))
  await expect(button(ana, 'Live Now')).toBeVisible()
  await openMenu(ana)
  await local.fail({ method: 'POST', path: '/communities/night-owls/leave', status: 500, times: 2 })
  await menuItem(ana, 'Leave Community').click()
  await closeFailure(ana)
  await menuItem(ana, 'Leave Community').click()
  await expect(button(ana, 'Join Community')).toBeVisible()
  await expect(button(ana, 'Create Post')).toBeHidden()

  await openMenu(ana)
  await menuItem(ana, 'Join community').click()
  await menuItem(ana, 'Mute').click()
  await expect(button(ana, 'Live Now')).toBeVisible()
  await openMenu(ana)
  await expect(menuItem(ana, 'Unmute')).toBeVisible()

  await ana.goto(linkTo('healers-union'))
  await openMenu(ana)
  await menuItem(ana, 'Leave Community').click()
  const alert = ana.getByRole('alertdialog', { name: 'Ownership Transfer Required' })
  await button(alert, 'Okay').click()
  await expect(menuItem(ana, 'Leave Community')).toBeVisible()
})

test('a link to a community opens its page, even after a sign-in', async ({ page, person, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('night-owls'))
  await expect(page.getByText('Late shift tonight from ten').last()).toBeVisible() // Home, below, has it too

  const stranger = await person()
  await stranger.goto(linkTo('the-crypt'))
  await expect(landingPage(stranger)).toBeVisible()
  await answerByPhone(stranger, 'Login', phones.ana)
  await expect(button(stranger, 'Enter Code')).toBeVisible()
  await expect(stranger.getByText('Members of the Crypt only')).toBeVisible()
  await expect(tab(stranger, 'Feed')).toBeHidden()
  expect(await openPages(stranger)).toEqual(['homeScreen', 'communityScreen'])
})

test('a community’s short feed stays where it was scrolled to while comments cover it', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('block-by-block'))
  const post = page.getByText('the castle FINALLY has a roof').last()
  const top = async () => (await post.boundingBox())?.y ?? 0
  await expect(post).toBeVisible()
  const atFirst = await top()
  await post.hover()
  await page.mouse.wheel(0, 300)
  await expect.poll(top).toBeLessThan(atFirst - 30)
  const scrolled = await top()
  await button(page, 'Comments: 6').last().click()
  await expect(page.getByTestId('Comment').first()).toBeVisible()
  await page.waitForTimeout(1000) // by now the page below is frozen
  await page.goBack()
  await expect(page.getByTestId('Comment')).toHaveCount(0)
  await expect.poll(top).toBe(scrolled)
})

test('a page that could not be loaded fills in as soon as the server answers again', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  // The page requests this twice: when it loads, and when it comes to the front.
  await local.fail({ method: 'GET', path: '/communities/aerial-academy', status: 500, times: 2 })
  await page.goto(linkTo('aerial-academy'))
  await expect(button(page, 'Website')).toBeVisible()
  // Opening the page doesn't load its members: there may be thousands.
  expect((await local.requests()).filter(({ path }) => path.endsWith('/users'))).toEqual([])
})

test('a post written on a community’s page appears at its top', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('night-owls'))
  await button(page, 'Create Post').click()
  await page.getByRole('textbox', { name: /Type Something/ }).fill('Owls, unite!')
  await button(page, 'Post').click()
  await expect(page.getByRole('article').filter({ hasText: 'Owls, unite!' })).toBeInViewport()
  await tab(page, 'About').click()
  await expect(button(page, /rowan/)).toBeVisible()
})

test('joining a community from a tile on Home updates its button and member count', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect(button(page, 'Create')).toBeVisible()
  const tile = page.getByText('Find your people').filter({ visible: true })
  await expect(async () => {
    await page.mouse.move(200, 500)
    await page.mouse.wheel(0, 500)
    await expect(tile.first()).toBeInViewport({ timeout: 300 })
  }).toPass()
  await tile.first().click()
  await expect(page.getByText('16 members')).toBeVisible()
  await button(page, 'Join').click()
  await expect(page.getByText('Ask before you dig')).toBeVisible()
  await button(page, 'Accept & Join').click()
  await expect(button(page, 'Member')).toHaveCount(4)
  await expect(page.getByText('17 members')).toBeVisible()
  await expect(button(page, 'Join')).toHaveCount(0)
})

test('a press still counts if the community’s tabs appear while it is held', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await button(page, 'Friends').click()
  await local.fail({ method: 'GET', path: '/communities/night-owls', delayMs: 3000 })
  await button(page, /Night Owls/).click()
  await page.waitForTimeout(1000) // sooner it could count as a double press
  await button(page, 'Back').hover()
  await page.mouse.down()
  const about = tab(page, 'About')
  await expect(about).toBeVisible()
  await page.mouse.up()
  await expect(about).toBeHidden()
})
