import { crowdPeople } from './crowd'
import { massesPeople, moreMasses } from './masses'

const HOUR = 60
const DAY = 24 * HOUR

const ids = (people: { id: string }[]) => people.map(({ id }) => id)

/** Requirements for joining. */
export type Ask =
  | { type: 'game'; game: string }
  | { type: 'community'; community: string }
  | { type: 'follow-user'; user: string }
  | { type: 'full-team'; size: number }
  | { type: 'represent-community'; communities: string[] }
  | { type: 'verified-age'; age: number }
  | { type: 'public-team'; sides: string[] }

export interface EventSeed {
  /** Also the name of its picture. */
  id: string
  name: string
  community: string
  game: string
  details: string
  /** In minutes after the server's start. Without `joinUntil`, people may join until the end. */
  from: number
  to: number
  joinUntil?: number
  asks?: Ask[]
  isFeatured?: boolean
  isDraft?: boolean
  /** More pictures of it. */
  spotlight?: string[]
  joined?: string[]
}

/** Upcoming, running and past ones that ask for all sorts of things. Some change minutes after the start. */
export const eventSeeds: EventSeed[] = [
  {
    id: 'spring-cup',
    name: 'Spring Cup',
    community: 'block-by-block',
    game: 'minecraft-id',
    details: `Three hours, one hill, and whatever you can build on it before the sun sets.

Everybody starts with an empty bag. Judges walk through at the end and open every door, so please let there be something behind it. Bring a friend or find one there. The finest house stays in the city for good, with a sign that says who built it.

Questions? Ask @rowan, who has built worse.`,
    from: 2 * DAY,
    to: 2 * DAY + 3 * HOUR,
    joinUntil: 2 * DAY,
    asks: [{ type: 'community', community: 'block-by-block' }],
    isFeatured: true,
    joined: ['user-rowan', 'user-cara'],
  },
  {
    id: 'long-run',
    name: 'Long Run',
    community: 'night-owls',
    game: 'valorant-id',
    details: 'As many wins as you can carry home in three nights. Sleep is allowed, but it does not count.',
    from: -5 * HOUR,
    to: 3 * DAY,
    isFeatured: true,
    spotlight: ['long-run', 'long-run-at-night'],
    joined: ['user-ana', 'user-ben', 'user-cara', 'user-rowan', ...ids(crowdPeople)],
  },
  {
    id: 'autumn-invitational',
    name: 'Autumn Invitational',
    community: 'aerial-academy',
    game: 'valorant-id',
    details: 'The biggest bracket of the season. No rank is too low, some are too high.',
    from: 3 * DAY,
    to: 3 * DAY + 3 * HOUR,
    joinUntil: 3 * DAY - HOUR,
    asks: [
      { type: 'game', game: 'valorant-id' },
      { type: 'follow-user', user: 'user-nova_k' },
    ],
    isFeatured: true,
  },
  {
    id: 'duo-night',
    name: 'Duo Night',
    community: 'night-owls',
    game: 'valorant-id',
    details: 'Two of you, eight rounds, one shared headset if it must be.',
    from: DAY + 4 * HOUR,
    to: DAY + 7 * HOUR,
    joinUntil: DAY + 3 * HOUR,
    asks: [
      { type: 'community', community: 'night-owls' },
      { type: 'full-team', size: 2 },
    ],
  },
  {
    id: 'three-at-dawn',
    name: 'Three at Dawn',
    community: 'aerial-academy',
    game: 'rocket-league-id',
    details:
      'Teams of three, first kick-off at sunrise. Coffee is not a performance enhancer, the judges have decided.',
    from: 6 * DAY,
    to: 6 * DAY + 4 * HOUR,
    joinUntil: 6 * DAY - HOUR,
    asks: [{ type: 'full-team', size: 3 }],
  },
  {
    id: 'two-day-relay',
    name: 'Two-Day Relay',
    community: 'aerial-academy',
    game: 'rocket-league-id',
    details: 'Three people, one baton, two days. Whoever drops it picks it up again.',
    from: -3 * HOUR,
    to: 2 * DAY,
    joinUntil: -3 * HOUR,
    asks: [{ type: 'full-team', size: 3 }],
  },
  {
    id: 'two-sides',
    name: 'Two Sides',
    community: 'night-owls',
    game: 'overwatch-2-id',
    details: 'Early birds against night owls. Pick a side and defend it to the end.',
    from: -2 * HOUR,
    to: 2 * DAY,
    asks: [{ type: 'public-team', sides: ['Night Owls', 'Early Birds'] }],
    joined: ['user-ben', 'user-rowan', ...ids(crowdPeople)],
  },
  {
    id: 'late-rounds',
    name: 'Last Orders: Late Rounds',
    community: 'last-orders',
    game: 'cls0mm1kc03aj0qnuaahh10tw',
    details: 'Adults only. Whoever loses picks the next map.',
    from: DAY,
    to: DAY + 3 * HOUR,
    joinUntil: DAY,
    asks: [
      { type: 'verified-age', age: 21 },
      { type: 'community', community: 'last-orders' },
    ],
  },
  {
    id: 'banner-war',
    name: 'Banner War',
    community: 'healers-union',
    game: 'overwatch-2-id',
    details: 'Every point you win goes to the community under whose banner you play.',
    from: 4 * DAY,
    to: 6 * DAY,
    asks: [{ type: 'represent-community', communities: ['healers-union', 'night-owls', 'block-by-block'] }],
  },
  {
    id: 'crypt-crawl',
    name: 'Crypt Crawl',
    community: 'the-crypt',
    game: 'league-of-legends-id',
    details: 'Members only. Bring your own torch.',
    from: 5 * DAY,
    to: 5 * DAY + 4 * HOUR,
    joinUntil: 5 * DAY,
    asks: [{ type: 'community', community: 'the-crypt' }],
  },
  {
    id: 'coffee-break-cup',
    name: 'Coffee Break Cup',
    community: 'aerial-academy',
    game: 'rocket-league-id',
    details: 'Over before the coffee is cold.',
    from: 4,
    to: 24,
    joinUntil: 4,
  },
  {
    id: 'last-lap',
    name: 'Last Lap',
    community: 'aerial-academy',
    game: 'rocket-league-id',
    details: 'Two hours of laps, and the last one counts double.',
    from: -2 * HOUR,
    to: 6,
    joinUntil: 2,
    joined: ['user-ana', 'user-cara', ...ids(crowdPeople.slice(0, 12))],
  },
  {
    id: 'winter-league',
    name: 'The Very Long Winter League of Patient People Who Finish What They Start',
    community: 'aerial-academy',
    game: 'rocket-league-id',
    details: 'Twelve weeks. We are proud of everybody who was still there at the end.',
    from: -90 * DAY,
    to: -6 * DAY,
    joined: ['user-ana', 'user-cara', 'user-ben', ...ids(crowdPeople)],
  },
  {
    id: 'first-sunrise',
    name: 'First Sunrise',
    community: 'night-owls',
    game: 'apex-legends-id',
    details: 'We played until we saw it.',
    from: -31 * DAY,
    to: -30 * DAY,
    joined: ['user-rowan'],
  },
  {
    id: 'thank-you-cup',
    name: 'Thank You Cup',
    community: 'healers-union',
    game: 'overwatch-2-id',
    details: 'Not announced yet.',
    from: 20 * DAY,
    to: 20 * DAY + 3 * HOUR,
    isDraft: true,
  },
  {
    id: 'open-season',
    name: 'Open Season',
    community: 'healers-union',
    game: 'overwatch-2-id',
    details: 'Three communities, thousands of players, one month. Every point counts for those whose banner you carry.',
    from: -9 * DAY,
    to: 21 * DAY,
    asks: [{ type: 'represent-community', communities: ['night-owls', 'healers-union', 'block-by-block'] }],
    joined: ['user-ana', 'user-ben', 'user-rowan', ...ids(crowdPeople), ...ids(massesPeople), ...ids(moreMasses)],
  },
]
