import type { VideoSeed } from './videos'

interface Extras {
  /** The name of its picture, which also says what it shows. */
  picture?: string
  video?: VideoSeed
  event?: { name: string; game: string; picture: string; inDays: number }
  /** Id of the one that it is posted to. */
  community?: string
  isByCommunity?: boolean
  /** Without comments. */
  isQuiet?: boolean
  /** The tagged people's names. */
  withFriends?: string[]
}

export type PostSeed = [by: string, text: string, extras: Extras]

/** What people posted in the last days, the newest first. */
export const postSeeds: PostSeed[] = [
  ['ben', 'Seven wins in a row with @cara and @rowan. The eighth we do not talk about.', { picture: 'sunset-run' }],
  [
    'nova_k',
    'One more ranked game, then bed. (I have said this three times tonight.)',
    { video: { file: 'coins-by-moonlight' } },
  ],
  ['LunaPark', 'The new map at dawn is unfair. I stopped to look and got sniped.', { picture: 'new-map-at-dawn' }],
  [
    'rowan',
    'Late shift tonight from ten: customs first, then whatever the last one awake decides.',
    { picture: 'owls-tonight', community: 'night-owls', isByCommunity: true },
  ],
  ['sana', 'Need two for a full team. We are friendly, loud and slightly below average.', {}],
  [
    'mossy',
    'Eleven weeks of carrying stone and the castle finally has a roof.',
    { picture: 'castle-roof', community: 'block-by-block', withFriends: ['rowan', 'pico'] },
  ],
  [
    'cara',
    'If you ever wondered why I always pick support, open www.twitch.tv/directory and watch anybody for five minutes. Then thank your healer.',
    {},
  ],
  ['yuki', '', { picture: 'finals-arena', withFriends: ['dr_pixel'] }],
  ['dr_pixel', 'Patch day! Everything I was good at is gone. See you all in Silver.', {}],
  [
    'amara',
    'Signed up, terrified, bringing snacks. Who else is in?',
    { event: { name: 'Autumn Invitational', game: 'VALORANT', picture: 'autumn-invitational', inDays: 3 } },
  ],
  ['milo', 'Looking for a duo who does not mind a dog in the background. He gives good callouts.', {}],
  ['OllieOops', 'I parked the rocket. It counts as parking if it stops moving.', { picture: 'parked-rocket' }],
  [
    'sunny-side',
    'Small guide for everybody who is new to playing support, because somebody wrote one for me once:\n\n1. You are allowed to be behind a wall.\n2. You do not have to save the person who runs in alone. You may wave.\n3. Keep one thing for yourself.\n4. Say "nice try" before anybody else says anything.\n\nThat is the whole job. The rest is buttons.',
    { community: 'healers-union' },
  ],
  ['velvet_fox', 'Found this view behind the second waterfall. No loot. Worth it.', { picture: 'second-waterfall' }],
  ['TheLastWaffle99', 'Back in Gold!!! It took nine days and most of my dignity.', {}],
  [
    'wren',
    'Does anybody still have the save from our first world? I miss the wonky bridge.',
    { withFriends: ['mossy'] },
  ],
  [
    'ben',
    'Friday, usual place, usual rules. @ana you still owe me a rematch.',
    { event: { name: 'Last Orders: Friday Rounds', game: 'Counter-Strike 2', picture: 'friday-rounds', inDays: 1 } },
  ],
  ['paloma', 'Night drive.', { picture: 'night-drive' }],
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
  ['gray-heron', 'The cat sat on my keyboard and bought a helmet. We won the round.', { picture: 'cat-buys-helmet' }],
  [
    'rook',
    'Server maintenance on Thursday from 6 to 8. The league table will look odd until it is over, please don’t write to me about it. I know. I am looking at it too.',
    { community: 'aerial-academy', isQuiet: true },
  ],
  [
    'zed-zebra',
    'Only here for the voice chat, ended up top of the board. Sorry, everyone.',
    { video: { file: 'castle-run', twitch: 'zed_zebra_live' } },
  ],
  ['ines_v', 'Golden hour over the grid.', { picture: 'golden-grid' }],
  ['hex_and_chips', 'GG to the stranger who dropped me their last medkit and ran the other way. Legend.', {}],
  [
    'cara',
    'Three of us, one boat, no plan. Photo by @rowan, who was supposed to steer.',
    { picture: 'three-in-a-boat', withFriends: ['ben', 'rowan'] },
  ],
  ['fig', 'Learning a new agent, so be kind. Or at least be quiet.', {}],
  [
    'tango',
    'Tuesday training was packed. Two of you can now land on purpose!',
    { picture: 'tuesday-training', community: 'aerial-academy' },
  ],
  ['espresso', 'Third cup, fourth queue.', {}],
  ['salt-n-pixels', 'New headset. I can hear footsteps now. I can also hear how much I sigh.', {}],
  ['Tjark', '', { picture: 'harbour-before-the-storm' }],
  ['biscuit', 'What is the one game you would play again for the first time? Mine has a lighthouse in it.', {}],
  [
    'lantern',
    'For those who asked: yes, the night group takes beginners, no, you don’t need a microphone, and yes, we do stop for tea at midnight.',
    { community: 'night-owls' },
  ],
  ['kestrel', 'Above the clouds on the last fuel. Never again. Tomorrow again.', { video: { file: 'last-jump' } }],
  ['dandelion', 'AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA (we won)', {}],
  ['hugo', 'My daughter asked which of the pixels is me. The one lying down, darling.', {}],
  ['marble', 'Old map, new light.', { picture: 'old-map-new-light' }],
  ['the_one_who_always_picks_the_healer', 'Somebody has to.', {}],
  ['quietstorm', 'First post. I read all of yours on the bus for weeks. Hello!', { picture: 'first-post' }],
]
