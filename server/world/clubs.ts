import { crowdPeople } from './crowd'
import { strangerPeople } from './strangers'

export type CommunityRole = 'owner' | 'admin' | 'moderator' | 'content-poster' | 'tagger' | 'member'

export interface ClubSeed {
  id: string
  name: string
  description: string
  bio: string
  /** Ids. */
  games: string[]
  members: [id: string, role: CommunityRole][]
  isPrivate?: boolean
  /** How a private one is entered. */
  entry?: { type: 'code' | 'email'; code?: string; message: string }
  /** In years. */
  minimumAge?: number
  website?: string
  store?: string
}

const everybody = [...crowdPeople, ...strangerPeople].map(({ id }) => id)

/** Every so many of the people here. */
const some = (every: number, offset = 0): ClubSeed['members'] =>
  everybody.filter((_, at) => at % every === offset).map((id) => [id, 'member'])

/** Clubs of different kinds: open and closed ones, large and small. */
export const clubs: ClubSeed[] = [
  {
    id: 'night-owls',
    name: 'Night Owls',
    description: 'For everybody whose evening starts when the others go to bed.',
    bio: 'We play from ten until far too late. Any game, any rank, no shouting: somebody’s children are asleep.',
    games: ['valorant-id', 'overwatch-2-id', 'apex-legends-id'],
    members: [...some(3), ['user-rowan', 'owner'], ['user-ana', 'content-poster'], ['user-ben', 'member']],
  },
  {
    id: 'the-crypt',
    name: 'The Crypt',
    description: 'Five dungeons, one torch.',
    bio: 'A standing group for the hardest raids. We know each other’s cooldowns by heart.',
    games: ['league-of-legends-id'],
    members: [...some(9, 1), ['user-cara', 'owner'], ['user-ben', 'moderator']],
    isPrivate: true,
    entry: { type: 'code', code: 'TORCH', message: 'Members of the Crypt only' },
  },
  {
    id: 'aerial-academy',
    name: 'Aerial Academy',
    description: 'Learn to fly. Then learn to land.',
    bio: 'Free training every Tuesday and Saturday, replays read with patience, and the largest league for beginners there is.',
    games: ['rocket-league-id'],
    members: [...some(1), ['user-ana', 'member'], ['user-cara', 'admin']],
    website: 'https://aerial-academy.example',
    store: 'https://shop.aerial-academy.example',
  },
  {
    id: 'last-orders',
    name: 'Last Orders',
    description: 'A pub quiz that happens to have guns in it.',
    bio: 'Friday rounds for adults. Whoever loses picks the next map and buys nobody anything.',
    games: ['call-of-duty-id', 'cls0mm1kc03aj0qnuaahh10tw'],
    members: [...some(5, 2), ['user-ben', 'owner']],
    minimumAge: 21,
  },
  {
    id: 'healers-union',
    name: 'Healers’ Union',
    description: 'We saw that you stood in the fire.',
    bio: 'Support players of all games, unite: guides, complaints, and people who say thank you.',
    games: ['overwatch-2-id', 'league-of-legends-id', 'valorant-id'],
    members: [...some(4, 1), ['user-ana', 'owner'], ['user-cara', 'tagger']],
  },
  {
    id: 'block-by-block',
    name: 'Block by Block',
    description: 'One city, built together since spring.',
    bio: 'Bring a plan or carry stone for somebody else’s. The harbour needs a lighthouse.',
    games: ['minecraft-id'],
    members: [...some(6), ['user-cara', 'member'], ['user-rowan', 'admin']],
  },
  {
    id: 'fjord-university',
    name: 'Fjord University Esports',
    description: 'Teams, tryouts and a room with good chairs.',
    bio: 'Open to students and staff. Tryouts at the start of each term.',
    games: ['valorant-id', 'rocket-league-id', 'league-of-legends-id'],
    members: some(11, 3),
    isPrivate: true,
    entry: { type: 'email', message: 'Enter with your university address' },
  },
  {
    id: 'sunday-fairway',
    name: 'Sunday Fairway',
    description: 'Nine calm holes.',
    bio: 'Five friends, one tee time.',
    games: ['pga-tour-2k23-id'],
    members: [['user-ana', 'member'], ...some(21, 4)],
  },
]
