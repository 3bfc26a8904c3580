import type { UserBadgeRecord } from 'app/api/records/people'
import { pictureUrl } from '../pictures/picture-url'
import { forgetKeys } from './forget'
import { listedPeople } from './people'
import { onDeletion, stateSlice, type World } from './world'

const DAY = 24 * 60 * 60_000

const kinds: [key: string, name: string, how: string, description: string][] = [
  ['first-win', 'First Win of the Season', 'Won a ranked match', 'Won their first ranked match of the season.'],
  ['night-shift', 'Night Shift', 'Ten lobbies after midnight', 'Played in ten lobbies that began after midnight.'],
  ['good-teacher', 'Good Teacher', 'Endorsed 25 times', 'Endorsed as a good teacher by 25 different players.'],
  ['full-house', 'Full House', 'Filled a lobby', 'Opened a lobby that was full within five minutes.'],
  ['podium', 'Podium', 'Third or better in an event', 'Finished an event among the first three.'],
  [
    'marathon',
    'The Very Long Weekend Marathon Finisher',
    'Stayed until the last round of a tournament that took all weekend',
    'Played every single round of a tournament that began on a Friday evening and ended on Monday morning.',
  ],
  ['early-bird', 'Early Bird', 'Here since the first year', 'Joined Tolva in its first year.'],
]

/** How many badges the seeded users have, in turns. */
const counts = [6, 3, 1, 7, 0, 4, 2]

/** By user id. */
const badges = stateSlice(
  () => new Map<string, UserBadgeRecord[]>(),
  (_, world) => {
    for (const [at, { id }] of listedPeople(world).entries())
      for (const [place, [key, display_name, short_description, description]] of kinds
        .slice(0, counts[at % counts.length])
        .entries())
        addBadge(world, id, {
          id: `${key}-${id}`,
          display_name,
          short_description,
          description,
          img_url: pictureUrl(world, 'badges', key),
          order_index: place < 3 ? place : null,
          added_on: new Date(Date.now() - (3 + ((place * 5) % 7) * 11) * DAY).toISOString(),
        })
  },
)
onDeletion(badges, forgetKeys)

export const badgesOf = (world: World, person: string) => badges(world).get(person) ?? []

/** A new badge isn't displayed until its owner chooses it. One that is earned again is counted. */
export function addBadge(
  world: World,
  person: string,
  badge: Omit<UserBadgeRecord, 'earned_count' | 'added_on'> & { added_on?: string },
) {
  const all = badgesOf(world, person)
  const known = all.find(({ id }) => id === badge.id)
  if (known) known.earned_count++
  else
    badges(world).set(person, [
      ...all,
      { order_index: null, added_on: new Date().toISOString(), ...badge, earned_count: 1 },
    ])
}

/** Displays these badges in this order, and no others. */
export function displayBadges(world: World, person: string, order: string[]) {
  for (const badge of badgesOf(world, person)) {
    const place = order.indexOf(badge.id)
    badge.order_index = place < 0 ? null : place
  }
}
