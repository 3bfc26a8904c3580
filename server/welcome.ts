import { CODE, people } from './world/people'
import { World } from './world/world'

/** What somebody who has just started the server needs to know. */
export function welcome(address: string) {
  const seeded = [...people(new World(address)).values()]
  const numbers = seeded.map((one) => `    ${one.username.padEnd(8)}+${one.phone_country_code} ${one.phone_number}`)
  return `\n  Tolva is at ${address}\n\n  Sign in as one of these, with the code ${CODE}:\n${numbers.join('\n')}\n`
}
