import { CODE, people } from './world/people'
import { readPhone } from './world/phone-checks'
import { World } from './world/world'

/** The greeting in the terminal: the URL, and the users to sign in as. */
export function welcome(address: string) {
  const seeded = [...people(new World(address, 'bare')).values()]
  const numbers = seeded.map((one) => `    ${one.username.padEnd(8)}${readPhone(one)?.formatInternational()}`)
  return `\n  Tolva is at ${address}\n\n  Sign in as one of these, with the code ${CODE}:\n${numbers.join('\n')}\n`
}
