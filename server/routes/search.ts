import type { Page } from 'app/api/records/common'
import type { UserWithSocialInfoRecord } from 'app/api/records/people'
import { blockedBy } from '../world/blocks'
import { listedPeople } from '../world/people'
import { createRouter, pageOf } from './create-router'
import { relate } from './related-person'

export const search = createRouter().get('/search/user', (c) => {
  const { world, me } = c.var
  const text = (c.req.query('q') ?? '').trim().toLowerCase()
  const matches = listedPeople(world).flatMap((person) => {
    const at = person.username.toLowerCase().indexOf(text)
    return at < 0 || person === me || blockedBy(world, person.id).has(me.id) ? [] : { person, at }
  })
  // Prefix matches first.
  matches.sort((a, b) => Number(a.at > 0) - Number(b.at > 0) || a.person.username.localeCompare(b.person.username))
  const { items, pagination } = pageOf(c, matches)
  return c.json<Page<UserWithSocialInfoRecord>>({ content: items.map(({ person }) => relate(c, person)), pagination })
})
