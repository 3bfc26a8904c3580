import type { Page } from '@playwright/test'
import { askAs } from './gather'
import { button, closeFailure, drag, pressNotice } from './steps'
import { expect, test } from './test'

const field = (page: Page) => page.getByPlaceholder(/^(Comment|Edit) as /)
/** A comment's row, by its words. */
const rowOf = (page: Page, words: string) => page.getByTestId('Comment').filter({ hasText: words })
/**
 * Resolves once a comment is in view and highlighted. The highlight lasts only two seconds, so call this before the
 * comment appears: the page itself watches for it.
 */
const glows = (page: Page, words: string) =>
  page.waitForFunction((text) => {
    const rows = [...document.querySelectorAll('[data-testid="Comment"]')]
    const row = rows.find(({ textContent }) => textContent?.includes(text))
    const { top = -1, bottom = 0 } = row?.getBoundingClientRect() ?? {}
    const glow = row?.lastElementChild
    return glow && getComputedStyle(glow).opacity === '0.15' && top >= 0 && bottom <= innerHeight
  }, words)

const swipeLeft = (page: Page, words: string) => drag(rowOf(page, words).getByText(words), { x: -100 })

/** Pulls the list down from its top. */
async function refresh(page: Page) {
  await page.mouse.move(200, 200)
  await page.mouse.down()
  await page.mouse.move(200, 500, { steps: 10 })
  await page.mouse.up()
}

test('two people talk below a post: comment, reply, mention, edit and deletion, on a server that fails at times', async ({
  page: ben,
  person,
  signedIn,
  server,
  local,
}) => {
  const { id } = await (await askAs(server.url, 'ana'))('GET', '/home-feed').then(({ content }) => content[1])
  const ana = await person()
  for (const [page, name] of [
    [ana, 'ana'],
    [ben, 'ben'],
  ] as const) {
    await signedIn(page, name)
    await page.goto('/')
  }
  const openComments = (page: Page) =>
    page
      .getByRole('article')
      .filter({ hasText: 'One more ranked game' })
      .getByRole('button', { name: /^Comments/ })
      .click()

  await openComments(ben)
  await field(ben).fill('good luck')
  await local.fail({ method: 'POST', path: `/comments/user-media/${id}`, status: 500, times: 2 })
  await button(ben, 'Post').click()
  await closeFailure(ben)
  await expect(field(ben)).toHaveValue('good luck')
  await button(ben, 'Post').dblclick()
  await expect(ben.getByRole('status').getByText('Comment posted')).toBeAttached()
  await expect(field(ben)).toBeFocused()
  await expect(rowOf(ben, 'good luck')).toBeInViewport()
  await expect(field(ben)).toHaveValue('')

  await openComments(ana)
  await button(rowOf(ana, 'good luck'), 'Reply').click()
  await expect(ana.getByText('Replying to ben')).toBeVisible()
  await field(ana).pressSequentially('thanks, and @car')
  await ana.getByRole('option', { name: 'cara', exact: true }).click()
  await expect(field(ana)).toHaveValue('thanks, and @cara ')
  const isShown = glows(ana, 'thanks, and @cara')
  await button(ana, 'Post').click()
  await isShown

  await refresh(ben)
  await expect(button(ben, '― Show 1 reply ―')).toHaveCount(2)
  await button(ben, '― Show 1 reply ―').last().click()
  await expect(rowOf(ben, 'thanks, and @cara')).toBeInViewport()

  await swipeLeft(ana, 'thanks, and')
  await button(ana, 'Edit').last().click()
  await field(ana).fill('thank you')
  await local.fail({ method: 'PATCH', path: '/comments/*', status: 500, times: 2 })
  await button(ana, 'Save').click()
  await closeFailure(ana)
  await expect(field(ana)).toHaveValue('thank you')
  await button(ana, 'Save').click()
  await expect(rowOf(ana, 'thank you')).toBeVisible()

  await local.fail({ method: 'DELETE', path: '/comments/*', status: 500, times: 2 })
  await swipeLeft(ana, 'thank you')
  const remove = async () => {
    await button(ana, 'Delete').last().click()
    await button(ana.getByRole('alertdialog', { name: 'Delete Comment' }), 'Delete').click()
  }
  await remove()
  await closeFailure(ana)
  await expect(rowOf(ana, 'thank you')).toBeVisible()
  await remove()
  await expect(rowOf(ana, 'thank you')).toHaveCount(0)
})

test('cancelling an edit restores the draft, which also survives leaving the page and a restart', async ({
  page,
  signedIn,
}) => {
  const openComments = () =>
    page
      .getByRole('button', { name: /^Comments/ })
      .first()
      .click()
  await signedIn(page, 'ana')
  await page.goto('/')
  await openComments()
  await field(page).fill('A photo')
  const isShown = glows(page, 'A photo')
  await button(page, 'Post').click()
  await isShown
  await field(page).fill('What I have always wanted to')

  await swipeLeft(page, 'A photo')
  await button(page, 'Edit').last().click()
  await expect(field(page)).toHaveValue('A photo')
  await expect(page.getByText('Editing comment')).toBeVisible()
  await field(page).fill('')
  await button(page, 'Cancel').click()
  await expect(field(page)).toHaveValue('What I have always wanted to')

  await button(page, 'Back').click()
  await openComments()
  await expect(field(page)).toHaveValue('What I have always wanted to')
  await field(page).fill('What I have always wanted')
  await button(page, 'Comment as:').click()
  await button(page, /Night Owls/).click()
  await page.reload() // the browser shows no prompt
  await openComments()
  await expect(field(page)).toHaveValue('What I have always wanted')
  await button(page, 'Post').click()
  await expect(rowOf(page, 'What I have always wanted')).toContainText('Night Owls')
})

test('a user kicked from a community can’t comment for it, and posts under their own name only on a second press', async ({
  page,
  signedIn,
  server,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page
    .getByRole('button', { name: /^Comments/ })
    .first()
    .click()
  await button(page, 'Comment as:').click()
  await button(page, /Night Owls/).click()
  await field(page).fill('We never sleep')
  await (await askAs(server.url, 'rowan'))('DELETE', '/communities/night-owls/roles/user-ana')
  await expect(page.getByText('You have been kicked in Night Owls')).toBeVisible()
  await button(page, 'Post').click()
  await page.getByRole('alertdialog', { name: 'You may not do this here, or no longer.' }).getByRole('button').click()
  await expect(field(page)).toHaveValue('We never sleep')
  await expect(rowOf(page, 'We never sleep')).toHaveCount(0)
  await button(page, 'Post').click()
  await expect(rowOf(page, 'We never sleep')).toContainText('ana')
})

test('a mention deep in a long thread is opened by its notification, though the thread fails to load at first', async ({
  page,
  signedIn,
  server,
  local,
}) => {
  const askAsCara = await askAs(server.url, 'cara')
  const thread = await askAsCara('GET', '/comments/user-media/post-33')
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect.poll(async () => (await local.push({ user: 'ana', data: {} })).delivered).toBe(1)
  const mention = { type: 'user', range: { start: 9, end: 13 }, data: { user_id: 'user-ana' } }
  const answer = async (at: number, comment: string) =>
    askAsCara('POST', `/comments/user-comment/${thread[at].id}`, { comment, text_entities: [mention] })

  await local.fail({ method: 'GET', path: '/comments/*', status: 500 })
  const isFirstShown = glows(page, 'Look at, @ana')
  const isFirstPressed = pressNotice(page, 'cara mentioned you in a comment')
  await answer(90, 'Look at, @ana')
  await isFirstPressed
  await isFirstShown

  // The thread is open already.
  await expect(page.getByText('cara mentioned you in a comment')).toBeHidden()
  const isSecondShown = glows(page, 'Or this, @ana')
  const isSecondPressed = pressNotice(page, 'cara mentioned you in a comment')
  await answer(5, 'Or this, @ana')
  await isSecondPressed
  await isSecondShown
  await expect(rowOf(page, 'Or this, @ana').locator('> :last-child')).toHaveCSS('opacity', '0')
})

test('a reply to a comment that has been deleted is kept, and can be posted as a comment', async ({
  page,
  signedIn,
  server,
}) => {
  const askAsBen = await askAs(server.url, 'ben')
  const { id } = await askAsBen('POST', '/comments/user-activity/activity-cara-1', { comment: 'Who are you?' })
  await signedIn(page, 'ana')
  await page.goto('/?linkType=userActivity&userId=user-cara&activityId=activity-cara-1')
  await expect(page.getByText('are now friends').last()).toBeVisible()
  await button(rowOf(page, 'Who are you?'), 'Reply').click()
  await field(page).fill('An old friend')
  await askAsBen('DELETE', `/comments/${id}`)
  await button(page, 'Post').click()
  await page.getByRole('alertdialog', { name: 'This has been deleted.' }).getByRole('button').click()
  await expect(page.getByText('Replying to ben')).toBeHidden()
  await button(page, 'Post').click()
  await expect(rowOf(page, 'An old friend')).toBeVisible()
  await expect(field(page)).toHaveValue('')
})

test('ana deletes her activity on its comments page: a failure is shown, and a double press sends one request', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/?linkType=userActivity&userId=user-ana&activityId=activity-ana-2')
  await button(page, /^More:/)
    .last()
    .click()
  await local.fail({ method: 'DELETE', path: '/user-activities/*', status: 500, times: 2 })
  await button(page, /^Delete/).click()
  await closeFailure(page)
  const club = page.getByText('For everybody whose evening starts when the others go to bed.')
  await expect(club.last()).toBeVisible()
  await button(page, /^Delete/).dblclick()
  await expect(club).toHaveCount(0)
  expect((await local.requests()).filter(({ method }) => method === 'DELETE')).toHaveLength(3)
})
