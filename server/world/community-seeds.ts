import type { ActionButtonSettings } from 'app/api/records/community-settings'
import { crowdPeople } from './crowd'
import { massesPeople } from './masses'
import { strangerPeople } from './strangers'

export type CommunityRole = 'owner' | 'admin' | 'moderator' | 'content-poster' | 'tagger' | 'member'

export interface CommunitySeed {
  id: string
  name: string
  description: string
  bio: string
  /** Ids. */
  games: string[]
  members: [id: string, role: CommunityRole][]
  banned?: string[]
  timedOut?: string[]
  isPrivate?: boolean
  /** How a private one is entered, if not freely. `domain` is that of its e-mail addresses. */
  entry?: { message: string } & ({ type: 'code'; code: string } | { type: 'email'; domain: string })
  /** In years. */
  minimumAge?: number
  website?: string
  store?: string
  /** Members who are streaming. */
  live?: string[]
  /** Channels of others, by name. */
  channels?: string[]
  specialEvent?: string
  /** All buttons that lead somewhere are shown, unless the staff hide them. */
  buttons?: ActionButtonSettings
  rules: [title: string, description: string][]
  /** Rules that only the staff see yet. */
  draftRules?: [title: string, description: string][]
  achievements?: string[]
  /** Groups of members on the page, with what each is known for. */
  spotlight?: Record<string, [id: string, title: string][]>
  /** Names of groups that only the staff see. */
  hiddenGroups?: string[]
  /** Everybody may see who is in. */
  showsMembers?: boolean
}

const everybody = [...crowdPeople, ...strangerPeople].map(({ id }) => id)

const asMembers = (ids: string[]): CommunitySeed['members'] => ids.map((id) => [id, 'member'])
/** Every nth of the seeded people. */
const some = (every: number, offset = 0) => asMembers(everybody.filter((_, at) => at % every === offset))

const beKind: [string, string] = [
  'Be kind',
  'Nobody is born good at this. Explain it once more, and leave the sighing to the villains.',
]

/** Clubs of different kinds: open and closed ones, large and small. */
export const communitySeeds: CommunitySeed[] = [
  {
    id: 'night-owls',
    name: 'Night Owls',
    description: 'For everybody whose evening starts when the others go to bed.',
    bio: 'We play from ten until far too late. Any game, any rank, no shouting: somebody’s children are asleep.',
    games: ['valorant-id', 'overwatch-2-id', 'apex-legends-id'],
    members: [...some(3), ['user-rowan', 'owner'], ['user-ana', 'content-poster'], ['user-ben', 'member']],
    live: ['user-nova_k'],
    rules: [
      ['No shouting', 'Somebody’s children are asleep, and somebody’s walls are thin.'],
      ['Say when you leave', 'A team of four looks for you a long time. “One more” means one more.'],
    ],
    achievements: ['500 nights', 'First sunrise'],
    spotlight: {
      'Night shift': [
        ['user-rowan', 'Keeps the lights on'],
        ['user-ben', 'Has never seen a morning'],
      ],
    },
    showsMembers: true,
  },
  {
    id: 'the-crypt',
    name: 'The Crypt',
    description: 'Five dungeons, one torch.',
    bio: 'A standing group for the hardest raids. We know each other’s cooldowns by heart.',
    games: ['league-of-legends-id'],
    members: [...some(9, 1), ['user-cara', 'owner'], ['user-ben', 'moderator']],
    isPrivate: true,
    entry: { type: 'code', code: 'CRYPT1', message: 'Members of the Crypt only' },
    rules: [
      ['What happens down here', '… stays down here.'],
      ['Bring your own torch', 'There is one. It is not for you.'],
    ],
    showsMembers: true,
  },
  {
    id: 'aerial-academy',
    name: 'Aerial Academy',
    description: 'Learn to fly. Then learn to land.',
    bio: `Free training every Tuesday and Saturday, replays read with patience, and the largest league for beginners there is.

Tuesdays are for the basics: landing on four wheels, finding the ball, finding it again. Saturdays are for whatever went wrong on Tuesday. Bring a replay and somebody will watch all of it with you, also the part you would rather skip.

The league has a table for every rank, and nobody has ever been thrown out of one for losing.`,
    games: ['rocket-league-id'],
    members: [
      ['user-cara', 'admin'],
      ...some(1),
      ...asMembers(massesPeople.map(({ id }) => id)),
      ['user-ana', 'member'],
      ['user-kestrel', 'owner'],
    ],
    website: 'https://aerial-academy.example',
    store: 'https://shop.aerial-academy.example',
    live: ['user-milo', 'user-yuki', 'user-kestrel'],
    specialEvent: 'event-autumn-invitational',
    rules: [
      beKind,
      ['Land where you like', 'Missing the ball is how everybody here began.'],
      ['One league at a time', 'Sign up where you belong, not where you would win.'],
      ['No selling', 'Not cars, not coaching, not your cousin’s channel.'],
      ['Replays are lessons', 'Show one to learn from it, never to laugh at who is in it.'],
    ],
    achievements: ['2,000 pilots', 'Cup of spring', 'Kindest lobby', 'Ten seasons', 'Longest flight'],
    spotlight: {
      Coaches: [
        ['user-cara', 'Head of landings'],
        ['user-yuki', 'Reads every replay'],
        ['user-milo', 'Saturdays'],
      ],
      'Pilots of the month': [
        ['user-the_one_who_always_picks_the_healer', 'First goal after ninety-one attempts, and it was a beauty'],
        ['user-bramble', 'Best save'],
      ],
    },
    showsMembers: true,
  },
  {
    id: 'last-orders',
    name: 'Last Orders',
    description: 'A pub quiz that happens to have guns in it.',
    bio: 'Late rounds for adults. Whoever loses picks the next map and buys nobody anything.',
    games: ['call-of-duty-id', 'cls0mm1kc03aj0qnuaahh10tw'],
    members: [...some(5, 2), ['user-ben', 'owner']],
    minimumAge: 21,
    specialEvent: 'event-late-rounds',
    rules: [['Adults only', 'We check once and never ask again.'], beKind],
    showsMembers: true,
  },
  {
    id: 'healers-union',
    name: 'Healers’ Union',
    description: 'We saw that you stood in the fire.',
    bio: 'Support players of all games, unite: guides, complaints, and people who say thank you.',
    games: ['overwatch-2-id', 'league-of-legends-id', 'valorant-id'],
    members: [
      ...some(4, 1),
      ['user-ana', 'owner'],
      ['user-rook', 'admin'],
      ['user-cara', 'tagger'],
      ['user-sunny-side', 'moderator'],
    ],
    banned: ['user-tjark'],
    timedOut: ['user-bramble'],
    website: 'https://healers-union.example',
    rules: [
      ['Say thank you', 'To your healer. Out loud. Before the match is over.'],
      ['Stay in range', 'Nobody heals through three walls. We have tried.'],
      ['No blame on Mondays', 'Nor on other days, but on Mondays we mean it.'],
    ],
    draftRules: [['Bring your own potions', 'We are still counting how many went missing last time.']],
    achievements: ['Nobody left behind'],
    spotlight: {
      'Healers of the month': [
        ['user-cara', 'Kept all of us alive'],
        ['user-sunny-side', 'Never asked for thanks'],
      ],
      Mentors: [],
    },
  },
  {
    id: 'block-by-block',
    name: 'Block by Block',
    description: 'One city, built together since spring.',
    bio: 'Bring a plan or carry stone for somebody else’s. The harbour needs a lighthouse.',
    games: ['minecraft-id'],
    members: [...some(6), ['user-cara', 'member'], ['user-rowan', 'owner']],
    banned: ['user-ben'],
    rules: [
      ['Ask before you dig', 'Somebody’s cellar is under every meadow.'],
      ['No fire near wood', 'The library remembers.'],
      beKind,
    ],
    achievements: ['City of 10,000 doors', 'The great bridge', 'Harbour opened'],
    showsMembers: true,
  },
  {
    id: 'fjord-university',
    name: 'Fjord University Esports',
    description: 'Teams, tryouts and a room with good chairs.',
    bio: 'Open to students and staff. Tryouts at the start of each term.',
    games: ['valorant-id', 'rocket-league-id', 'league-of-legends-id'],
    members: [['user-rowan', 'owner'], ...some(11, 3)],
    isPrivate: true,
    entry: { type: 'email', domain: 'fjord.example', message: 'Enter with your university address' },
    rules: [['Lectures first', 'Mostly.'], beKind],
  },
  {
    id: 'sunday-fairway',
    name: 'Sunday Fairway',
    description: 'Nine calm holes.',
    bio: 'Five friends, one tee time.',
    games: ['pga-tour-2k23-id'],
    members: [['user-ana', 'moderator'], ['user-rowan', 'owner'], ...some(28, 4)],
    isPrivate: true,
    rules: [],
    showsMembers: true,
  },
  {
    id: 'storm-chasers',
    name: 'Storm Chasers',
    description: 'We land where everybody else lands.',
    bio: 'Squads every evening from seven. Nobody here remembers what the quiet half of the map looks like.',
    games: ['fortnite-id', 'apex-legends-id'],
    members: [...some(4, 3), ['user-lunapark', 'owner']],
    rules: [beKind, ['Share the shields', 'Half a team with full shields is half a team.']],
    showsMembers: true,
  },
  {
    id: 'mid-lane-book-club',
    name: 'The Mid Lane Book Club for People Who Read While They Wait to Respawn',
    description: 'One chapter for every death.',
    bio: '',
    games: ['league-of-legends-id'],
    members: [...some(13, 5), ['user-juniper', 'owner']],
    rules: [['No spoilers', 'Neither of the book nor of the match.']],
  },
  {
    id: 'cafe-clutch',
    name: 'Café Clutch',
    description: 'Strategies, drawn on napkins.',
    bio: 'Small teams and strong coffee. We watch our own replays on Sundays, which takes courage.',
    games: ['cls0mm1kc03aj0qnuaahh10tw', 'valorant-id'],
    members: [...some(17, 2), ['user-coldbrew', 'owner']],
    rules: [beKind],
    showsMembers: true,
  },
]
