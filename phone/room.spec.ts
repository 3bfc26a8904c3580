import { expect } from '@playwright/test'
import { signIn, test } from './fixtures'
import { follow, places, settle } from './places'
import { findSqueezed } from './room'

const ways = Object.values(places).map((way) => way.join(' > '))
/** Those that no other one passes. */
const ends = ways.filter((way) => way && !ways.some((other) => other.startsWith(`${way} > `)))

test('texts, fields and buttons of the main pages have room, also when the system shows larger texts', async ({
  start,
}) => {
  const phone = start({ textScale: 1.3 })
  await signIn(phone)
  const squeezed: Record<string, string[]> = {}
  for (const end of ends) {
    let way = 'Home'
    for (const step of end.split(' > ')) {
      await follow(phone, [step])
      way += ` > ${step}`
      if (squeezed[way]) continue
      await settle(phone)
      squeezed[way] = findSqueezed(phone.screen)
    }
    phone.close()
    phone.open('main')
    await phone.see('Good to see you, Ana!')
  }
  expect(Object.entries(squeezed).filter(([, found]) => found.length)).toEqual([])
})
