/**
 * Simulates an evening of five users who press whatever they find, on bad networks. Afterwards the main pages must
 * match the server's data. `npm run soak -- MINUTES SEED` repeats a run, on the last `npm run build`.
 */
import { mkdirSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { home } from '../e2e/places'
import { isMicrophoneOpen, listenIn } from '../e2e/voice'
import { worsenNetwork } from './soak/bad-network'
import { chanceFrom } from './soak/chance'
import { compare, type Visitor } from './soak/compare'
import { watchRequests } from './soak/requests'
import { returnHome } from './soak/return-home'
import { wander } from './soak/wander'
import { startWebApp } from './web-app'

const [minutes = 5, seed = Date.now() % 10_000] = process.argv.slice(2).map(Number)
console.log(`${minutes} minutes, seed ${seed}`)
const { url, local, openBrowser, stop } = await startWebApp()
const end = Date.now() + minutes * 60_000
const PICTURES = `test-results/soak/${seed}`
mkdirSync(PICTURES, { recursive: true })

let faults = 0
const tell = (fault: string) => {
  faults += 1
  console.log(`${fault}\n`)
}

async function enter(username: string): Promise<Visitor> {
  const { page } = await openBrowser(username)
  const hasLoaded = watchRequests(page)
  await listenIn(page)
  await page.goto(url)
  await home(page).waitFor({ timeout: 120_000 })
  return { page, hasLoaded }
}

async function spendEvening(username: string, index: number) {
  const chance = chanceFrom(seed + index)
  const visitor = await enter(username)
  const { page } = visitor
  const network = await worsenNetwork(page.context(), chance)
  const last: string[] = []
  const sent: string[] = []
  const { setOut, step } = wander(page, username, chance, sent)
  page.on('pageerror', (error) => tell(`${username}: ${error.stack} after ${last.join(' > ')}`))
  page.on('popup', (popup) => popup.close())
  setOut()
  while (Date.now() < end) {
    const known = sent.length
    last.push(await step())
    for (const text of sent.slice(known)) {
      if (!(await isSomewhere(page, text)))
        await tellWithPicture(page, username, `"${text}" was lost after ${last.join(' > ')}`)
    }
    if (last.length > 12) last.shift()
    await page.waitForTimeout(300 + 1500 * chance.next())
    await network.maybeLose()
    if (!chance.isOneIn(8)) continue
    await findHome(page, username, last)
    setOut()
  }
  network.heal()
  await findHome(page, username, last)
  return { username, visitor, sent }
}

/** Whether a sent text has reached the server, is back in its field, or can be sent again. Busy machines are slow. */
async function isSomewhere(page: Page, text: string) {
  const isShown = (words: string) => page.getByText(words, { exact: true }).filter({ visible: true }).count()
  for (let tries = 0; tries < 60; tries++) {
    if (JSON.stringify(await local.requests()).includes(text)) return true
    const fields = await page
      .locator('input, textarea')
      .evaluateAll((all) => all.map((one) => 'value' in one && one.value))
    if (tries > 5 && fields.join().includes(text)) return true
    if ((await isShown('Not sent')) && (await isShown(text))) return true
    await page.waitForTimeout(1000)
  }
  return false
}

/** Reloads the app for a stuck user. */
async function findHome(page: Page, username: string, last: string[]) {
  try {
    await returnHome(page)
  } catch (error) {
    await tellWithPicture(page, username, `${error} after ${last.join(' > ')}`)
    await page.goto(url)
  }
}

async function tellWithPicture(page: Page, username: string, fault: string) {
  const path = `${PICTURES}/${username}-${faults}.png`
  tell(`${username}: ${fault} (${path})`)
  await page.screenshot({ path }).catch(() => undefined)
}

/** Compares the user's pages with a fresh start, which shows the server's data. */
async function check({ username, visitor }: Awaited<ReturnType<typeof spendEvening>>) {
  const tellOfUser = (fault: string) => tell(`${username}: ${fault}`)
  if (!(await isMicrophoneRight(visitor.page))) tellOfUser('the microphone is open')
  await compare([visitor, await enter(username)], `${PICTURES}/${username}`, tellOfUser)
}

/** The microphone may be open only during a call. Tries again, since a call may just be ending. */
async function isMicrophoneRight(page: Page) {
  for (let tries = 0; tries < 30; tries++) {
    const isInCall = await page.getByText('Voice Connect').filter({ visible: true }).count()
    if (isInCall || !(await isMicrophoneOpen(page))) return true
    await page.waitForTimeout(1000)
  }
  return false
}

const evenings = await Promise.all(['ana', 'ben', 'cara', 'rowan', 'root'].map(spendEvening))
await Promise.all(
  evenings.map((one) => check(one).catch((error) => tellWithPicture(one.visitor.page, one.username, error))),
)
await stop()
console.log(`${faults} faults; ${evenings.flatMap(({ sent }) => sent).length} texts sent`)
process.exitCode = faults ? 1 : 0
