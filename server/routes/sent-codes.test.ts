/** @jest-environment node */
import { CODE } from '../world/people'
import type { World } from '../world/world'
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

let world: World
let now = 0
beforeEach(() => {
  now = Date.now()
  jest.spyOn(Date, 'now').mockImplementation(() => now)
  world = setStage()
})
afterEach(() => jest.restoreAllMocks())

const VICTIM = 500
const start = (sender: string, number: number) =>
  ask(world, sender, 'POST /login-passwordless', { phone_country_code: '1', phone_number: `${2015550000 + number}` })

async function askFor(times: number, sender: string, number: (at: number) => number) {
  const answers: number[] = []
  for (let at = 0; at < times; at++) answers.push((await start(sender, number(at))).status)
  return answers
}

test('a correctly entered code no longer counts towards the limit, however often it is entered', async () => {
  const enter = async () => {
    const { status, text } = await start('school', VICTIM)
    if (status !== 200) return status
    const path = `POST /registration-temp-users/${JSON.parse(text).id}/verify-phone-code`
    for (const code of [CODE, CODE]) await ask(world, 'school', path, { code })
    return status
  }
  await askFor(9, 'school', () => VICTIM)
  for (let at = 0; at < 20; at++) expect(await enter()).toBe(200)
  expect(await askFor(2, 'school', () => VICTIM)).toEqual([200, 429])
})

test('an IP address past its limit still gets a code every half minute', async () => {
  expect(await askFor(101, 'school', (at) => at)).toEqual([...Array(100).fill(200), 429])
  for (const number of [VICTIM, VICTIM + 1]) {
    now += 30_000
    expect(await askFor(2, 'school', () => number)).toEqual([200, 429])
  }
})

test('others can’t use up a phone number’s codes for an IP address that has yet to request one', async () => {
  for (const sender of ['one', 'another']) await askFor(10, sender, () => VICTIM)
  expect(await askFor(2, 'home', () => VICTIM)).toEqual([200, 429])
})

test.each([
  ['2001:db8:0:1::1', '2001:db8::1:9:8:7:6', 429],
  ['2001:db8:0:1::1', '2001:db8:0:2::1', 200],
  ['::ffff:10.0.0.1', '::ffff:10.0.0.2', 200],
  ['::ffff:10.0.0.1', '10.0.0.1', 429],
])('after ten codes for the IP address %s, the next one for %s returns %i', async (first, second, status) => {
  await askFor(10, first, () => VICTIM)
  expect(await askFor(1, second, () => VICTIM)).toEqual([status])
})
