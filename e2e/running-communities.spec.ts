import type { Page } from '@playwright/test'
import { crowdId } from 'server/world/crowd'
import { askAs } from './gather'
import { home } from './places'
import { button, closeFailure, drag, pressNotice } from './steps'
import { expect, test } from './test'

const CLUB = '/open?linkType=community&communityId=healers-union'

const openSettings = async (page: Page) => {
  await page.goto(CLUB)
  await button(page, 'Community Settings').click()
}
const confirm = (page: Page, answer: string) => button(page.getByRole('alertdialog'), answer).click()

async function findMember(page: Page, name: string) {
  await page.getByPlaceholder('Search Users...').fill(name.toUpperCase())
  await button(page, new RegExp(`^${name}`)).click()
}
async function openMember(page: Page, name: string) {
  await button(page, /^Members/).click()
  await findMember(page, name)
}

test('a moderator times out a reported user, who is told why and can’t write in the community', async ({
  page: moderator,
  person,
  signedIn,
  local,
}) => {
  const member = await person()
  await signedIn(member, 'fennec')
  await member.goto('/')
  await expect(home(member)).toBeVisible()
  await signedIn(moderator, 'sunny-side')
  await openSettings(moderator)
  await button(moderator, /^User Reports/).click()
  const report = moderator.getByRole('listitem').filter({ hasText: 'cara reported fennec for Spam' })
  await button(report, 'Remove').click()
  await local.fail({ method: 'POST', path: '*/take-action', status: 500, times: 2 })
  const isPressed = pressNotice(member, 'You have been timed out in Healers’ Union')
  for (const isRefused of [true, false]) {
    await button(moderator.getByRole('dialog'), /^Timeout/).click()
    await confirm(moderator, 'Timeout')
    if (isRefused) await closeFailure(moderator)
  }
  await expect(moderator.getByText('User successfully Timed Out')).toBeVisible()
  await expect(report).toHaveCount(0)

  await isPressed
  const notice = member.getByRole('dialog', { name: 'Attention' })
  await expect(notice).toContainText(/Timed out until [^·]*Reason\s*Spam/)
  await button(notice, 'I understand').click()
  await button(member, /^Comments: /)
    .last()
    .click()
  await member.getByPlaceholder(/^Comment as /).fill('But why?')
  await button(member, 'Post').click()
  await expect(member.getByRole('alertdialog')).toContainText('don’t let you write there')
})

test('friends can be added to a community even if one of them was banned in the meantime', async ({
  page,
  signedIn,
  server,
}) => {
  await signedIn(page, 'ana')
  await openSettings(page)
  await button(page, /^Members/).click()
  await button(page, 'Add').click()
  for (const name of ['amara', 'coldbrew']) await button(page, `Select ${name}`).click()
  await (await askAs(server.url, 'amara'))('POST', '/communities/healers-union/join', {})
  await (await askAs(server.url, 'ana'))('POST', '/communities/healers-union/users/user-amara/ban', {})
  await button(page, 'Back').click()
  await confirm(page, 'Try again')
  await findMember(page, 'coldbrew')
})

test('an owner makes a member a moderator, then demotes them, which ends their access at once', async ({
  page: owner,
  person,
  signedIn,
}) => {
  await signedIn(owner, 'ana')
  await openSettings(owner)
  await openMember(owner, 'fig')
  await button(owner, /^Assign Role/).click()
  const give = async (role: string) => {
    await owner.getByRole('radio', { name: role }).click()
    await confirm(owner, 'Change')
    await expect(owner.getByRole('radio', { name: role })).toBeChecked()
  }
  await give('moderator')

  const moderator = await person()
  await signedIn(moderator, 'fig')
  await openSettings(moderator)
  await expect(button(moderator, /^User Reports/)).toBeVisible()
  await expect(button(moderator, /^General/)).toBeHidden()
  const failToBan = async (reason: string) => {
    await button(moderator, 'Ban').click()
    await confirm(moderator, 'Ban')
    await expect(moderator.getByRole('alertdialog')).toContainText(reason)
    await confirm(moderator, 'OK')
  }
  await openMember(moderator, 'rook')
  await failToBan('Only somebody with a higher role can act against this person.')
  await moderator.goBack()
  await findMember(moderator, 'bramble')
  await expect(button(moderator, 'Ban')).toBeVisible()
  await give('member')
  await failToBan('You may not do this here, or no longer.')
  await moderator.goBack()
  await expect(moderator.getByText('Nothing to show here.')).toBeVisible()
})

test('pulling down a member’s page shows what another moderator did', async ({ page, signedIn, server }) => {
  await signedIn(page, 'ana')
  await openSettings(page)
  await openMember(page, 'fig')
  await expect(button(page, /^Timeout/)).toBeVisible()
  const moderator = await askAs(server.url, 'sunny-side')
  await moderator('POST', `/communities/healers-union/users/${crowdId('fig')}/timeouts`)
  await drag(page.getByText(/^Account Created/), { y: 250 })
  await expect(button(page, /^Remove Timeout/)).toBeVisible()
})

test('an owner makes the community private, adds a friend and transfers it, each only once the server confirms', async ({
  page: owner,
  person,
  signedIn,
  local,
}) => {
  await signedIn(owner, 'ana')
  await openSettings(owner)
  const closed = owner.getByRole('switch', { name: 'Restrict to Members' })
  await local.fail({ method: 'POST', path: '/communities/healers-union', status: 403 })
  await closed.click()
  await closeFailure(owner)
  await expect(closed).not.toBeChecked()
  await closed.click()
  await expect(closed).toBeEnabled()
  await expect(closed).toBeChecked()

  const friend = await person()
  await signedIn(friend, 'ben')
  await friend.goto(CLUB)
  await expect(friend.getByText('This Community is Private')).toBeVisible()
  await button(owner, /^Members/).click()
  await button(owner, 'Add').click()
  await button(owner, 'Select ben').click()
  await local.fail({ method: 'POST', path: '/communities/healers-union/roles', status: 403 })
  await button(owner, 'Back').click()
  await confirm(owner, 'Try again')
  await expect(button(owner, /^ben/)).toBeVisible()
  await friend.reload()
  await expect(friend.getByText('Small guide for everybody').last()).toBeVisible()
  await owner.goBack()

  await button(owner, 'Transfer Ownership').click()
  const heir = owner.getByRole('radio', { name: 'rook' })
  await local.fail({ method: 'POST', path: '*/transfer-ownership/*', status: 403 })
  await heir.click()
  await confirm(owner, 'Transfer')
  await closeFailure(owner)
  await expect(heir).not.toBeChecked()
  await heir.click()
  await confirm(owner, 'Transfer')
  await expect(button(owner, /^General/)).toBeVisible()
  await expect(button(owner, 'Transfer Ownership')).toHaveCount(0)
})

test('transferring a community without admins leads to its members, to appoint one', async ({ page, signedIn }) => {
  await signedIn(page, 'cara')
  await page.goto('/open?linkType=community&communityId=the-crypt')
  await button(page, 'Community Settings').click()
  await button(page, 'Transfer Ownership').click()
  const advice = button(page, 'Make somebody an admin first')
  await expect(advice).toBeVisible() // until then, only hidden pages show "cara"
  await page.getByText('cara', { exact: true }).last().click()
  await advice.click()
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
  await button(page, /^ben/).click()
  await expect(button(page, /^Assign Role/)).toBeVisible()
})

test('a post appears on the community’s page once its current text is approved, and a denied one stays denied', async ({
  page: owner,
  person,
  signedIn,
  server,
}) => {
  const moderator = await person()
  const requests = [
    [owner, 'ana'],
    [moderator, 'sunny-side'],
  ] as const
  for (const [page, name] of requests) {
    await signedIn(page, name)
    await openSettings(page)
    await button(page, /^Post Requests/).click()
  }
  const request = (page: Page, words: string) => page.getByRole('listitem').filter({ hasText: words })
  await button(request(moderator, 'Somebody has to.'), 'Deny').click()
  await confirm(moderator, 'Deny')
  await expect(request(moderator, 'Somebody has to.')).toHaveCount(0)
  await button(request(owner, 'Somebody has to.'), 'Approve').click()
  await confirm(owner, 'Approve')
  await expect(owner.getByRole('alertdialog')).toContainText('Somebody else has already settled this.')
  await confirm(owner, 'OK')

  const askAsMilo = await askAs(server.url, 'milo')
  const { media } = await askAsMilo('GET', '/user/user-milo/media')
  const { id } = media.find(({ text }: { text: string | null }) => text?.startsWith('LF duo'))
  await askAsMilo('PATCH', `/user-media/${id}`, { text: 'LF trio' })
  await button(request(owner, 'LF duo'), 'Approve').click()
  await confirm(owner, 'Approve')
  await expect(owner.getByRole('alertdialog')).toContainText('This post has changed since you read it.')
  await confirm(owner, 'OK')
  await button(request(owner, 'LF trio'), 'Approve').click()
  await confirm(owner, 'Approve')
  await expect(request(owner, 'LF trio')).toHaveCount(0)

  await moderator.goto(CLUB)
  await expect(moderator.getByText('LF trio').last()).toBeVisible()
  await expect(moderator.getByText('Somebody has to.')).toHaveCount(0)
})

test('settings that fail to load show one error, on the page itself', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await openSettings(page)
  const asked = async () => (await local.requests()).filter(({ path }) => path.endsWith('/twitch-channels')).length
  await local.fail({ method: 'GET', path: '*/twitch-channels', status: 400, times: 2 })
  await button(page, /^Links/).click()
  const again = button(page, 'Try again')
  await again.click()
  await expect.poll(asked).toBe(2)
  await again.click() // an alert would cover it
  await expect(page.getByRole('textbox', { name: 'Website' })).toHaveValue('https://healers-union.example')

  await button(page, 'Add a streamer').click()
  await button(page, 'Manual Channel').click()
  const channel = page.getByRole('textbox', { name: 'Manual Chanel' })
  await channel.fill('late_nights')
  await local.fail({ method: 'POST', path: '*/twitch-channels', status: 500, times: 2 })
  await button(page, 'Enter').click()
  await expect(page.getByRole('alertdialog')).toContainText('Something went wrong')
  await expect(channel).toHaveValue('late_nights')
  await local.fail({ method: 'GET', path: '*/twitch-channels', status: 500 })
  await button(page, 'Enter').click()
  await expect(page.getByText('late_nights')).toBeVisible()
})

test('only events that members can see can be featured', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await openSettings(page)
  await button(page, /^Links/).click()
  await button(page, 'Add Event').click()
  await expect(button(page, /Open Season/)).toBeVisible()
  await expect(button(page, /Thank You Cup/)).toHaveCount(0) // a draft
  await button(page, /Banner War/).click()
  await expect(page.getByText('Choose Event')).toHaveCount(0)
  await expect(page.getByText('Banner War', { exact: true }).last()).toBeVisible()
})
