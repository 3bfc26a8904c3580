import type { Page } from '@playwright/test'
import type { Chance } from './chance'
import { type Control, findControl, findControls, scroll } from './controls'
import { errands } from './errands'

/** Controls that end the session or leave the app. */
const UNWANTED =
  /log ?out|delete account|deactivate|log ?back|sign ?out|privacy policy|terms|license|app store|twitch|discord$/i
const SENDING = /^(send|post|save)$/i

/** A press may miss the field while the page is still moving. */
const isFieldReached = (page: Page) =>
  page
    .locator('input:focus, textarea:focus')
    .waitFor({ timeout: 5000 })
    .then(() => true)
    .catch(() => false)

/** Errands that no user has run yet. */
const errandsLeft: RegExp[][] = []

/**
 * Presses and types like a curious user, who prefers the controls pressed least so far. `setOut` chooses an errand,
 * which starts at Home; afterwards the user explores from where it ended.
 */
export function wander(page: Page, username: string, chance: Chance, sent: string[]) {
  const pressed = new Map<string, number>()
  let count = 0
  let errand: RegExp[] = []
  const look = async () => (await findControls(page)).filter(({ name }) => !UNWANTED.test(name))

  async function press(control: Control) {
    pressed.set(control.name, (pressed.get(control.name) ?? 0) + 1)
    await page.mouse.click(control.x, control.y)
    return control.name.slice(0, 60)
  }

  async function write(field: Control) {
    await press(field)
    if (!(await isFieldReached(page))) return field.name
    count += 1
    const text = chance.isOneIn(4) ? 'ma' : `${username} said ${count}.`
    await page.keyboard.type(text)
    await page.waitForTimeout(500)
    const sending = (await look()).find(({ name }) => SENDING.test(name))
    if (!sending || chance.isOneIn(4)) return field.name
    if (text !== 'ma' && !/search/i.test(field.name)) sent.push(text)
    return press(sending)
  }

  function setOut() {
    if (!errandsLeft.length) errandsLeft.push(...errands)
    errand = errandsLeft.splice(Math.floor(chance.next() * errandsLeft.length), 1).flat()
  }

  async function step() {
    const next = errand.shift()
    const wanted = next && (await findControl(page, next))
    if (wanted) return wanted.isField ? write(wanted) : press(wanted)
    errand = [] // the errand ends if its next control doesn't appear
    if (chance.isOneIn(10)) {
      await scroll(page, 600)
      return 'scroll'
    }
    const controls = await look()
    if (!controls.length || chance.isOneIn(12)) {
      await page.keyboard.press('Escape')
      return 'Escape'
    }
    const least = Math.min(...controls.map(({ name }) => pressed.get(name) ?? 0))
    const rare = controls.filter(({ name }) => (pressed.get(name) ?? 0) <= least + 1)
    const control = chance.pick(rare)
    return control.isField ? write(control) : press(control)
  }
  return { setOut, step }
}
