import type { VideoSeed } from './videos'

interface Extras {
  /** The name of its picture, which also says what it shows. */
  picture?: string
  video?: VideoSeed
  /** Id of the shared event's seed. */
  event?: string
  /** Id of the community that it is posted to. */
  community?: string
  isByCommunity?: boolean
  /** Id of a tagged community that has yet to approve the post. */
  waitsFor?: string
  /** Nobody can comment on it. */
  isQuiet?: boolean
  /** The tagged people's names. */
  withFriends?: string[]
}

export type PostSeed = [by: string, text: string, extras: Extras]

/** What people posted in the last days, the newest first. */
export const postSeeds: PostSeed[] = [
  [
    'ben',
    'Seven wins in a row with @cara and @rowan. We don’t talk about the eighth.',
    { picture: 'sunset_pines_seven-wins' },
  ],
  [
    'nova_k',
    'One more ranked game, then bed. (I have said this three times tonight.)',
    { video: { file: 'coins-by-moonlight' } },
  ],
  [
    'LunaPark',
    'ok who made the new map this pretty. stopped to look, got sniped, no regrets',
    { picture: 'morning_mountains_new-map' },
  ],
  [
    'rowan',
    'Late shift tonight from ten: customs first, then whatever the last one awake decides.',
    { picture: 'owls-tonight', community: 'night-owls', isByCommunity: true },
  ],
  ['sana', 'Need 2 for a full team! We’re friendly, loud and slightly below average', {}],
  [
    'mossy',
    'Eleven weeks of hauling stone and the castle FINALLY has a roof',
    { picture: 'forest_castle_roof', community: 'block-by-block', withFriends: ['rowan', 'pico'] },
  ],
  [
    'cara',
    'Want to know why I main support? Open www.twitch.tv/directory, watch anybody for five minutes, then go thank your healer.',
    {},
  ],
  ['yuki', '', { picture: 'neon_grid_arena', withFriends: ['dr_pixel'] }],
  ['dr_pixel', 'Patch day!! Everything I was good at is gone. See you in Silver', {}],
  ['amara', 'signed up. terrified. bringing snacks. who else is in?', { event: 'autumn-invitational' }],
  [
    'milo',
    'LF duo who doesn’t mind a dog in the background. His callouts are better than mine',
    { waitsFor: 'healers-union' },
  ],
  [
    'OllieOops',
    'I parked the rocket. It counts as parking if it stops moving.',
    { picture: 'ember_dunes_parked-rocket' },
  ],
  [
    'sunny-side',
    'Small guide for everybody who is new to playing support, because somebody wrote one for me once:\n\n1. You are allowed to be behind a wall.\n2. You don’t have to save the person who runs in alone. You may wave.\n3. Keep one thing for yourself.\n4. Say "nice try" before anybody else says anything.\n\nThat is the whole job. The rest is buttons.',
    { community: 'healers-union' },
  ],
  ['velvet_fox', 'found this behind the second waterfall. no loot. worth it', { picture: 'forest_pines_waterfall' }],
  ['TheLastWaffle99', 'Back in Gold!!! It took nine days and most of my dignity.', {}],
  ['wren', 'does anyone still have the save of our first world?? i miss the wonky bridge', { withFriends: ['mossy'] }],
  ['ben', 'Tomorrow, usual place, usual rules. @ana you still owe me a rematch', { event: 'late-rounds' }],
  ['paloma', 'night drive', { picture: 'night_city_drive' }],
  [
    'coldbrew',
    'Coffee first. Then the tutorial. Then, maybe, talking.',
    { video: { file: 'castle-run', youTube: { channel: 'Slow Mornings', from: 2, to: 7 } } },
  ],
  ['juniper', 'This clip still makes me laugh: https://www.youtube.com/watch?v=aqz-KE-bpKQ (turn the sound on)', {}],
  [
    'aurora_b',
    'Scrims at eight. We need a fifth who can say "rotate" calmly.',
    { withFriends: ['teo', 'osk', 'sana'] },
  ],
  [
    'gray-heron',
    'The cat sat on my keyboard and bought a helmet. We won the round.',
    { picture: 'ember_castle_helmet' },
  ],
  [
    'rook',
    'Server maintenance tonight from 6 to 8. The league table will look odd until it’s over, please don’t write to me about it. I know. I’m looking at it too.',
    { community: 'aerial-academy', isQuiet: true },
  ],
  [
    'zed-zebra',
    'only came for the voice chat, ended up top of the board, sorry everyone',
    { video: { file: 'castle-run', twitch: 'zed_zebra_live' } },
  ],
  ['ines_v', 'Golden hour over the grid.', { picture: 'sunset_grid_golden-hour' }],
  ['hex_and_chips', 'gg to the stranger who dropped me their last medkit and ran the other way. absolute legend', {}],
  [
    'cara',
    'Three of us, one boat, no plan. Photo by @rowan, who was supposed to steer.',
    { picture: 'day_sea_boat', withFriends: ['ben', 'rowan'] },
  ],
  ['fig', 'Learning a new agent today, be kind. Or at least be quiet', {}],
  [
    'kestrel',
    'Training was packed! And two of you can now land on purpose',
    { picture: 'day_mountains_training', community: 'aerial-academy' },
  ],
  ['espresso', 'third coffee, fourth queue', {}],
  ['salt-n-pixels', 'New headset! I can hear footsteps now. I can also hear how much I sigh', {}],
  ['Tjark', '', { picture: 'night_sea_harbour' }],
  ['biscuit', 'What’s the one game you’d play again for the first time? Mine has a lighthouse in it', {}],
  [
    'lantern',
    'For those who asked: yes, the night group takes beginners, no, you don’t need a microphone, and yes, we do stop for tea at midnight.',
    { community: 'night-owls' },
  ],
  [
    'kestrel',
    'above the clouds on the last drop of fuel. never again. (tomorrow again)',
    { video: { file: 'last-jump' } },
  ],
  ['dandelion', 'AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA (we won)', {}],
  ['hugo', 'My daughter asked which of the pixels is me. The one lying down, darling.', {}],
  ['marble', 'old map, new light', { picture: 'sunset_dunes_old-map' }],
  ['the_one_who_always_picks_the_healer', 'Somebody has to.', { waitsFor: 'healers-union' }],
  [
    'quietstorm',
    'First post. I read all of yours on the bus for weeks. Hello!',
    { picture: 'morning_city_first-post' },
  ],
]
