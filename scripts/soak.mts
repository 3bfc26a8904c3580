/**
 * An evening of five people who press whatever they find, on bad networks. Afterwards every page must show what the
 * server knows. `npm run soak -- MINUTES SEED` repeats one, on the last `npm run build`.
 */
import { mkdirSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { home } from '../e2e/places'
import { isMicrophoneOpen, listenIn } from '../e2e/voice'
import { startPhones } from './phones'
import { worsenNetwork } from './soak/bad-network'
import { chanceFrom } from './soak/chance'
import { readPlaces, returnHome } from './soak/places'
import { wander } from './soak/wander'

const [minutes = 5, seed = Date.now() % 10_000] = process.argv.slice(2).map(Number)
console.log(`${minutes} minutes, seed ${seed}`)
const { url, local, phone, stop } = await startPhones()
const end = Date.now() + minutes * 60_000
const PICTURES = 'test-results/soak'
mkdirSync(PICTURES, { recursive: true })

let faults = 0
const tell = (fault: string) => {
  faults += 1
  console.log(`${fault}\n`)
}

async function enter(username: string) {
  const { page } = await phone(username)
  await listenIn(page)
  await page.goto(url)
  await home(page).waitFor()
  return page
}

async function spendEvening(username: string, index: number) {
  const chance = chanceFrom(seed + index)
  const page = await enter(username)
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
      if (!(await isSomewhere(page, text))) tell(`${username}: "${text}" was lost after ${last.join(' > ')}`)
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
  return { username, page, sent }
}

/** What was sent is at the server, or back in its field. */
async function isSomewhere(page: Page, text: string) {
  for (let tries = 0; tries < 20; tries++) {
    if (JSON.stringify(await local.requests()).includes(text)) return true
    const fields = await page
      .locator('input, textarea')
      .evaluateAll((all) => all.map((one) => 'value' in one && one.value))
    if (tries > 5 && fields.join().includes(text)) return true
    await page.waitForTimeout(1000)
  }
  return false
}

/** Whoever is trapped goes on from a fresh start. */
async function findHome(page: Page, username: string, last: string[]) {
  try {
    await returnHome(page)
  } catch (error) {
    const path = `${PICTURES}/${username}-${faults}.png`
    tell(`${username}: ${error} at ${page.url()} after ${last.join(' > ')} (${path})`)
    await page.screenshot({ path }).catch(() => undefined)
    await page.goto(url)
  }
}

/** What a fresh start shows is the truth. */
async function check({ username, page }: Awaited<ReturnType<typeof spendEvening>>) {
  const picture = `${PICTURES}/${username}`
  const [seen, known] = await Promise.all([
    readPlaces(page, `${picture}-seen`),
    enter(username).then((fresh) => readPlaces(fresh, `${picture}-fresh`)),
  ])
  for (const place of Object.keys(known)) {
    // How many of the last rows are in sight is a matter of pixels.
    const count = Math.min(seen[place]?.length ?? 0, known[place]?.length ?? 0)
    const [names, truth] = [seen, known].map((all) => all[place]?.slice(0, count) ?? []) as [string[], string[]]
    const stale = names.filter((name) => !truth.includes(name))
    const missing = truth.filter((name) => !names.includes(name))
    if (stale.length + missing.length) {
      tell(`${username}: ${place} shows ${JSON.stringify(stale)}, lacks ${JSON.stringify(missing)}`)
    }
  }
  const isInCall = await page.getByText('Voice Connect').filter({ visible: true }).count()
  if (!isInCall && (await isMicrophoneOpen(page))) tell(`${username}: the microphone is open`)
}

const evenings = await Promise.all(['ana', 'ben', 'cara', 'rowan', 'root'].map(spendEvening))
await wait(35_000) // until all apps have caught up: who is online is asked twice a minute
await Promise.all(evenings.map((one) => check(one).catch((error) => tell(`${one.username}: ${error}`))))
await stop()
console.log(`${faults} faults; ${evenings.flatMap(({ sent }) => sent).length} texts sent`)
process.exitCode = faults ? 1 : 0
