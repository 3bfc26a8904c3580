import type { PostSeed } from './post-texts'

export interface GroupSeed {
  id: string
  name: string
  /** Usernames: the owner first, then the admins, then the others. */
  people: [owner: string, admins: string[], members: string[]]
  isPublic?: boolean
  hasPicture?: boolean
  /** The newest first. */
  posts?: PostSeed[]
  /** The end of its chat: who wrote what. */
  chat?: [by: string, text: string][]
  /** How many of the chat's messages Ana hasn't read. */
  unread?: number
}

/** Ana owns the first one, helps to run the second and is a member of the third. */
export const groupSeeds: GroupSeed[] = [
  {
    id: 'sunday-squad',
    name: 'Sunday Squad',
    people: ['ana', [], ['ben', 'cara', 'rowan']],
    hasPicture: true,
    posts: [
      ['ben', 'Sunday, seven o’clock. Bring snacks and lower your expectations.', {}],
      ['cara', 'Look at this sky. We lost, but look at it.', { picture: 'sunset_mountains_we-lost' }],
      ['rowan', 'I have written down all our excuses from last week. There are eleven.', {}],
      ['ana', 'New rule: whoever says “easy” before a match buys the pizza.', {}],
      ['ben', 'That was me. I said it.', {}],
      ['cara', 'The clip of @ben walking off the map. For the archive.', { video: { file: 'coins-by-moonlight' } }],
      ['ana', 'Who has time on Saturday, too?', {}],
      ['rowan', 'Not me, I’m at my parents’. They have four kilobytes per second.', {}],
      ['cara', 'Our first win as five! (It was three of us and two strangers, but they were nice.)', {}],
      ['ana', 'Welcome to the squad, everybody.', {}],
    ],
    chat: [
      ['rowan', 'is tonight still on'],
      ['ben', 'it’s Sunday. It’s in the NAME'],
      ['cara', 'ten minutes late, the cat is on my keyboard'],
      ['ana', 'let the cat play, it can’t be worse'],
    ],
  },
  {
    id: 'night-shift',
    name: 'Night Shift',
    people: ['nova_k', ['ana'], ['ben', 'milo']],
    isPublic: true,
    hasPicture: true,
    posts: [
      ['nova_k', 'Queue times after two are a different game.', { picture: 'night_city_queue' }],
      ['milo', 'Coffee number four. My aim is now made of coffee.', {}],
    ],
    chat: [
      ['nova_k', 'anybody still up?'],
      ['milo', 'define up'],
      ['nova_k', 'one more, then bed'],
    ],
    unread: 2,
  },
  { id: 'couch-co-op', name: 'Couch Co-op', people: ['cara', [], ['ana', 'yuki', 'fig']] },
  {
    id: 'five-stack',
    name: 'Five Stack or Bust',
    people: ['ben', [], ['rowan', 'rook', 'coldbrew', 'juniper']],
    hasPicture: true,
  },
]
