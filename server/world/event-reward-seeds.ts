const HOUR = 60
const DAY = 24 * HOUR

/** What somebody has done with a reward. */
export interface RewardUse {
  hasViewed?: boolean
  hasClaimed?: boolean
  hasShownPopup?: boolean
}

export interface RewardSeed {
  id: string
  type: 'code' | 'badge' | 'in-game-item' | 'game-vc'
  name: string
  description: string
  /** Ids of the challenges, all of which are required. */
  structures: string[]
  /** Places on a leaderboard, if only some of those that win something get this reward. */
  places?: [first: number, last: number]
  /** Minutes after the end of the event until which it can be claimed. */
  claimUntil?: number
  /** Only for players of one of these communities. */
  communities?: string[]
  code?: {
    title?: string
    description?: string
    isReusable?: boolean
    /** Minutes after the end of the event. */
    validUntil?: number
    /** How many there are. */
    count?: number
  }
  /** Why it can't be handed over. */
  failure?: string
  /** By username: people who have the reward from the start, whatever they scored. */
  had?: Record<string, RewardUse>
}

/** By the event's id. The last event's rewards are in all states at once. */
export const rewardSeeds: Record<string, RewardSeed[]> = {
  'event-long-run': [
    {
      id: 'long-run-crown',
      type: 'badge',
      name: 'Crown of the Sleepless',
      description: 'For the one who carried home the most.',
      structures: ['long-run-wins'],
      places: [1, 1],
    },
    {
      id: 'long-run-headset',
      type: 'code',
      name: 'A new headset',
      description: 'Redeem it in the shop of Aerial Academy.',
      structures: ['long-run-wins'],
      places: [2, 3],
      claimUntil: 14 * DAY,
      code: { title: 'Your headset is waiting', validUntil: 60 * DAY },
    },
    {
      id: 'long-run-points',
      type: 'game-vc',
      name: '1,000 points',
      description: 'They arrive in your game within a day.',
      structures: ['long-run-wins'],
      places: [4, 10],
    },
    {
      id: 'long-run-fifty',
      type: 'badge',
      name: 'Fifty-Fifty',
      description: 'Fifty matches, fifty wins. Nobody needs to know about the others.',
      structures: ['long-run-solo'],
    },
    {
      id: 'long-run-together',
      type: 'in-game-item',
      name: 'The lamp that everybody left on',
      description: 'A lamp for your base that never goes out.',
      structures: ['long-run-together'],
    },
    {
      id: 'long-run-coffee',
      type: 'code',
      name: 'Coffee for the fourth day',
      description: 'One cup of any size.',
      structures: ['long-run-streak'],
      claimUntil: 7 * DAY,
      code: { isReusable: true },
    },
    {
      id: 'long-run-sunrise',
      type: 'badge',
      name: 'Saw the Sunrise',
      description: 'Still there when the others slept.',
      structures: ['long-run-last-night'],
    },
  ],
  'event-open-season': [
    {
      id: 'open-season-owls',
      type: 'in-game-item',
      name: 'Feather cloak',
      description: 'Wear it at night.',
      structures: ['open-season-points'],
      communities: ['night-owls'],
    },
    {
      id: 'open-season-healers',
      type: 'in-game-item',
      name: 'Bottomless first aid kit',
      description: 'There is always one more bandage.',
      structures: ['open-season-points'],
      communities: ['healers-union'],
    },
    {
      id: 'open-season-all',
      type: 'badge',
      name: 'Banner Bearer',
      description: 'For everybody whose community made it to the top.',
      structures: ['open-season-points'],
    },
  ],
  'event-spring-cup': [
    {
      id: 'spring-cup-sign',
      type: 'in-game-item',
      name: 'A sign with your name',
      description: 'It stays in front of your house for good.',
      structures: ['spring-cup-houses'],
    },
    {
      id: 'spring-cup-key',
      type: 'badge',
      name: 'Key to the City',
      description: 'For everybody who finished a house with something behind its door.',
      structures: ['spring-cup-house'],
    },
  ],
  'event-duo-night': [
    {
      id: 'duo-night-headset',
      type: 'in-game-item',
      name: 'One shared headset',
      description: 'A left half and a right half.',
      structures: ['duo-night-wins'],
    },
  ],
  'event-winter-league': [
    {
      id: 'winter-league-patience',
      type: 'badge',
      name: 'Patience',
      description: 'You were still there at the end.',
      structures: ['winter-league-wins'],
      had: { ana: { hasShownPopup: true }, nova_k: {} },
    },
    {
      id: 'winter-league-tea',
      type: 'code',
      name: 'Tea for twelve weeks',
      description: 'A box with twelve kinds, one for each week that you waited.',
      structures: ['winter-league-wins'],
      claimUntil: 9 * DAY,
      code: { validUntil: 90 * DAY },
      had: { ana: { hasShownPopup: true }, nova_k: {} },
    },
    {
      id: 'winter-league-gloves',
      type: 'code',
      name: 'Gloves for cold fingers',
      description: 'Warm, thin, and they work on screens.',
      structures: ['winter-league-wins'],
      claimUntil: 9 * DAY,
      code: { count: 0 },
      had: { ana: { hasShownPopup: true } },
    },
    {
      id: 'winter-league-tires',
      type: 'in-game-item',
      name: 'Snow tires',
      description: 'For a car that has seen it all.',
      structures: ['winter-league-wins'],
      had: {
        ana: { hasShownPopup: true, hasViewed: true, hasClaimed: true },
        nova_k: { hasViewed: true, hasClaimed: true },
      },
    },
    {
      id: 'winter-league-credits',
      type: 'game-vc',
      name: '500 credits',
      description: 'They were there for four days.',
      structures: ['winter-league-wins'],
      claimUntil: 4 * DAY,
      had: { ana: { hasShownPopup: true } },
    },
    {
      id: 'winter-league-sled',
      type: 'in-game-item',
      name: 'The very long sled that holds everybody who has ever finished a league with you',
      description: 'Room for all of you, and for the dog.',
      structures: ['winter-league-wins'],
      failure: 'Your game account did not answer. We will try again tonight.',
      had: { ana: { hasShownPopup: true, hasViewed: true, hasClaimed: true } },
    },
    {
      id: 'winter-league-streak',
      type: 'badge',
      name: 'Ten Weeks in a Row',
      description: 'Not one week without a win.',
      structures: ['winter-league-streak'],
    },
  ],
}
