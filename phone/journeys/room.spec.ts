import { expect } from '@playwright/test'
import { findCovered } from '../user/covered'
import { follow, places, settle } from '../user/places'
import { findOutOfReach } from '../user/reach'
import { findMisfits } from '../user/room'
import { test } from './fixtures'

const ways = Object.values(places).map((way) => way.join(' > '))
/** Ways that aren't the beginning of another one. */
const ends = ways.filter((way) => way && !ways.some((other) => other.startsWith(`${way} > `)))
const groups = Object.groupBy(ends, (way) => /^(Discover|Events|Profile|Friends)/.exec(way)?.[0] ?? 'Home')

for (const [group, ends = []] of Object.entries(groups))
  test(`everything on the pages under ${group} can be read and reached with larger text`, async ({ start }) => {
    const phone = start({ textScale: 1.3 })
    await phone.see('Good to see you, Ana!')
    const misfits: Record<string, string[]> = {}
    for (const end of ends) {
      let way = 'Home'
      for (const step of end.split(' > ')) {
        await follow(phone, [step])
        way += ` > ${step}`
        if (misfits[way]) continue
        await settle(phone)
        misfits[way] = [...findMisfits(phone.screen), ...findOutOfReach(phone.screen), ...findCovered(phone)]
      }
      phone.close()
      phone.open('main')
      await phone.see('Good to see you, Ana!')
    }
    expect(Object.entries(misfits).filter(([, found]) => found.length)).toEqual([])
  })
