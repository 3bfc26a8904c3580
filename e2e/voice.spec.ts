import type { Page } from '@playwright/test'
import { gather } from './gather'
import { button, lobbyCard, rowOf, signOut } from './steps'
import { expect, test } from './test'
import { countVoices, type Heard, isMicrophoneOpen, listenIn, makeBreakable, talk, unplugMicrophone } from './voice'

const mutedMark = (page: Page) => page.getByRole('img', { name: 'Muted' })
const RED = '#f23451'
const GREEN = '#3aa35b'

interface Fixtures {
  /** Members of one lobby, led by the first, each with the lobby sheet open. */
  lobby(...usernames: [string, ...string[]]): Promise<[Page, Page, Page]>
}

const inLobby = test.extend<Fixtures>({
  lobby: ({ person, signedIn, server }, use) =>
    use(async (...usernames) => {
      await gather(server.url, ...usernames)
      const pages = usernames.map(async (username) => {
        const page = await person()
        await listenIn(page)
        await signedIn(page, username)
        await page.goto('/')
        await lobbyCard(page).click()
        return page
      })
      return (await Promise.all(pages)) as [Page, Page, Page]
    }),
})

async function join(page: Page) {
  await button(page.getByRole('dialog'), 'Join with Voice').click() // the lobby's card behind the sheet has one, too
  await expect(button(page, 'Leave Voice')).toBeVisible()
}

inLobby('three talk: each hears the others, sees who speaks, and who mutes or leaves', async ({ lobby }) => {
  const [ana, ben, cara] = await lobby('ana', 'ben', 'cara')
  await talk(cara)
  await join(ana)
  await expect(ben.getByText("Others Chatting: Ana's Lobby")).toBeVisible()
  await join(ben)
  await join(cara)
  await expect.poll(() => Promise.all([ana, ben, cara].map(countVoices))).toEqual([2, 2, 2])
  await expect(ben.getByText("Voice Connect: Ana's Lobby")).toBeVisible()
  await expect(rowOf(ben, 'cara').locator(`path[fill="${GREEN}"]`)).toBeVisible()
  await expect(rowOf(ben, 'ana').locator(`path[fill="${GREEN}"]`)).toBeHidden()

  await button(cara, 'Mute').click()
  await expect(mutedMark(ana)).toBeVisible()
  await expect.poll(() => countVoices(ana)).toBe(1)

  await button(cara, 'Leave Voice').click()
  await expect(rowOf(ana, 'cara').getByText('in voice chat')).toBeHidden({ timeout: 1000 })
  expect(await isMicrophoneOpen(cara)).toBe(false)
  await expect(rowOf(cara, 'ana').getByText('in voice chat')).toBeVisible()
})

inLobby('a user without a microphone is told so, and can still listen', async ({ lobby }) => {
  const [ana, ben] = await lobby('ana', 'ben')
  await ana.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotFoundError'))
  })
  await join(ben)
  await button(ana.getByRole('dialog'), 'Join with Voice').click()
  await button(ana.getByRole('alertdialog', { name: 'No microphone found' }), 'OK').click()
  await expect(button(ana, 'Leave Voice')).toBeVisible()
  await expect.poll(() => countVoices(ana)).toBe(1)
  expect(await countVoices(ben)).toBe(0)
  await expect(mutedMark(ben)).toBeVisible()
  await button(ana, 'Unmute').click()
  await button(ana.getByRole('alertdialog', { name: 'No microphone found' }), 'OK').click()
  await expect(button(ana, 'Unmute')).toBeVisible()
  await expect(mutedMark(ben)).toBeVisible()
})

inLobby('an unplugged headset mutes its user, and "Unmute" looks for another one', async ({ lobby }) => {
  const [ana, ben] = await lobby('ana', 'ben')
  await join(ana)
  await join(ben)
  await expect.poll(() => countVoices(ben)).toBe(1)
  await unplugMicrophone(ana)
  await button(ana.getByRole('alertdialog', { name: 'No microphone found' }), 'OK').click()
  await expect(mutedMark(ben)).toBeVisible()
  await ana.evaluate(() => {
    const { mediaDevices } = navigator
    const open = mediaDevices.getUserMedia
    mediaDevices.getUserMedia = () => {
      mediaDevices.getUserMedia = open
      return Promise.reject(new DOMException('', 'NotAllowedError'))
    }
  })
  await button(ana, 'Unmute').click()
  await button(ana.getByRole('alertdialog', { name: 'No microphone found' }), 'OK').click()
  await button(ana, 'Unmute').click()
  await expect.poll(() => countVoices(ben)).toBe(1)
  await expect(mutedMark(ben)).toBeHidden()
})

inLobby('a member muted by the leader stays muted, even after rejoining the call', async ({ lobby }) => {
  const [ana, ben] = await lobby('ana', 'ben')
  await join(ana)
  await join(ben)
  await rowOf(ana, 'ben').click()
  await expect(button(ana, 'View Profile')).toBeVisible()
  await button(ana, 'Mute').last().click()
  await expect(mutedMark(ben).locator(`path[fill="${RED}"]`)).toBeVisible()
  await button(ben, 'Unmute').click()
  await expect(ben.getByText('Leader has muted you. Only they can undo this in the lobby.')).toBeVisible()
  await button(ben, 'OK').click()
  await expect.poll(() => countVoices(ana)).toBe(0)

  await button(ben, 'Leave Voice').click()
  await ben.waitForTimeout(500) // sooner it would count as a double press
  await join(ben)
  await expect(mutedMark(ben).locator(`path[fill="${RED}"]`)).toBeVisible()
  await expect.poll(() => countVoices(ana)).toBe(0)

  await rowOf(ben, 'ana').click()
  await expect(button(ben, 'View Profile')).toBeVisible()
  await expect(button(ben, 'Kick From Lobby')).toBeHidden()
})

inLobby('a call survives a network outage, and ends on a double press of "Leave Voice"', async ({ lobby }) => {
  const [ana, ben] = await lobby('ana', 'ben')
  const cut = await makeBreakable(ben)
  await join(ana)
  await join(ben)
  await cut(true)
  await expect(rowOf(ana, 'ben').getByText('in voice chat')).toBeHidden()
  await ben.waitForTimeout(1500) // one rejoin fails
  await cut(false)
  await expect(rowOf(ana, 'ben').getByText('in voice chat')).toBeVisible()
  await expect(rowOf(ben, 'ana').getByText('in voice chat')).toBeVisible()
  await expect.poll(() => Promise.all([ana, ben].map(countVoices))).toEqual([1, 1])

  await button(ben, 'Leave Voice').dblclick()
  await expect(rowOf(ana, 'ben').getByText('in voice chat')).toBeHidden()
  expect(await isMicrophoneOpen(ben)).toBe(false)
})

inLobby('if there are TURN servers, calls use nothing else, with the latest credentials', async ({ lobby, local }) => {
  const server = { urls: ['turn:localhost:3478'], username: 'tolva', credential: 'latest' }
  const pages = await lobby('ana', 'ben')
  await local.relays({ iceServers: [{ ...server, credential: 'expired' }] })
  await join(pages[0])
  await local.relays({ iceServers: [server] })
  await join(pages[1])
  const settings = (page: Page) =>
    page.evaluate(() =>
      (globalThis as unknown as { heard: Heard }).heard.connections.map((one) => one.getConfiguration()),
    )
  for (const page of pages)
    await expect.poll(() => settings(page)).toMatchObject([{ iceServers: [server], iceTransportPolicy: 'relay' }])
})

inLobby('signing out during a call frees the microphone at once', async ({ lobby, local }) => {
  const [ana, ben] = await lobby('ana', 'ben')
  await join(ana)
  await join(ben)
  await expect(rowOf(ben, 'ana').getByText('in voice chat')).toBeVisible()
  await local.fail({ method: 'DELETE', path: '/users-fcm-token', delayMs: 5000 })
  await ana.mouse.click(195, 40)
  await signOut(ana)
  await expect(rowOf(ben, 'ana').getByText('in voice chat')).toBeHidden({ timeout: 2000 })
  expect(await isMicrophoneOpen(ana)).toBe(false)
})

inLobby(
  'screen readers announce who joins and leaves a call, and the keyboard focus keeps its place',
  async ({ lobby }) => {
    const [ana, ben] = await lobby('ana', 'ben')
    const heard = (words: string) => expect(ana.getByRole('status').getByText(words)).toBeAttached()
    await button(ana.getByRole('dialog'), 'Join with Voice').press('Enter')
    await heard('You are in voice chat')
    await expect(button(ana, 'Mute')).toBeFocused()
    await join(ben)
    await heard('ben is in voice chat')
    await button(ben, 'Leave Voice').click()
    await heard('ben left voice chat')
    await button(ana, 'Leave Voice').press('Enter')
    await expect(button(ana.getByRole('dialog'), 'Join with Voice')).toBeFocused()
    await heard('You left voice chat')
  },
)
