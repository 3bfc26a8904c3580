type Reply = [by: string, text: string]
type Thread = [by: string, text: string, ...replies: Reply[]][]

/** What people said about a post, by its id. */
export const commentThreads: Record<string, Thread> = {
  'post-1': [
    ['cara', 'We do not talk about it, but I have the replay.', ['ben', 'Delete it.'], ['rowan', 'Frame it.']],
    ['nova_k', 'Seven! I would have stopped at two and told everybody.'],
    [
      'ana',
      'I leave you alone for one evening and this happens.',
      ['ben', '@ana come back, we need somebody to blame for the eighth'],
      ['cara', 'Seconded.'],
      ['ana', 'Tomorrow at nine, then.'],
    ],
    ['OllieOops', 'Was the eighth the one with the ladder? I heard about the ladder.'],
    ['wren', 'That sky, though.'],
  ],
  'post-2': [
    ['milo', 'See you in four hours.'],
    ['gray-heron', 'It is never one more.', ['nova_k', 'This time it is. Probably.']],
  ],
  'post-3': [
    ['velvet_fox', 'Worth it. I have a whole folder of those.', ['LunaPark', 'Show us!']],
    ['dr_pixel', 'The sniper, admiring your good taste:'],
    ['ana', 'Same thing happened to me at the bridge. Twice.'],
  ],
  'post-4': [
    ['lantern', 'I bring tea.'],
    [
      'ben',
      'In from eleven. Save me a seat that is not the one with the noisy fan.',
      ['rowan', 'That is the only one left.'],
    ],
    ['paloma', 'First time here, can I just listen in?', ['rowan', 'Of course. Half of us only ever do.']],
  ],
  'post-5': [
    ['espresso', 'Loud is my best stat.'],
    ['ana', 'I can do slightly below average with confidence.', ['sana', 'Hired.']],
  ],
  'post-6': [
    ['pico', 'My back still remembers week three.'],
    [
      'hugo',
      'Eleven weeks! Please tell me there is a tour, a gift shop and a map where I can see how you solved the corner towers, because mine have been leaning since April and the village has begun to name them.',
      ['mossy', 'The trick is to lean them all in the same direction.'],
    ],
    [
      'rowan',
      'Harbour next. You promised.',
      ['mossy', 'I promised a lighthouse.'],
      ['rowan', 'It stands in the harbour.'],
    ],
  ],
  'post-7': [
    ['rook', 'Thank your healer. Out loud. With a name.'],
    ['sunny-side', 'Printing this out.', ['cara', 'In large letters, please.']],
  ],
  'post-9': [
    ['TheLastWaffle99', 'Silver is nice at this time of year.'],
    ['kestrel', 'They took my one good trick, too.', ['dr_pixel', 'We can hold a small ceremony.']],
  ],
  'post-10': [
    ['teo', 'Me. Also terrified. What kind of snacks?', ['amara', 'The quiet kind, for the microphone.']],
    ['ana', 'Cheering from the couch!'],
  ],
  'post-12': [
    ['fig', 'By that rule I have never crashed.'],
    ['tango', 'Ten points for the angle.', ['OllieOops', 'It was the only angle left.']],
  ],
  'post-13': [
    ['fennec', 'I needed number 2 about six years ago.'],
    ['ana', 'Pinned in my head.', ['sunny-side', 'Now go and wave at somebody.']],
    ['the_one_who_always_picks_the_healer', 'Finally somebody understands.'],
  ],
  'post-17': [
    ['ana', 'I owe you nothing, I was lagging.', ['ben', 'For two hours?'], ['ana', 'It was a long lag.']],
    ['cara', 'I will be the referee. Bring gifts.'],
  ],
  'post-22': [['juniper', 'Give the cat the mouse, too.', ['gray-heron', 'He has eaten it.']]],
  'post-40': [
    ['ben', 'Welcome! Which bus?', ['quietstorm', 'The 14. It is late a lot, so I read a lot.']],
    ['lantern', 'Hello! Come and say it out loud some night.'],
  ],
}

/** First halves of answers to a question about games to play again for the first time. Any `moods` can follow. */
export const games = [
  'The one with the sky trains,',
  'That first winter in the valley,',
  'The desert race,',
  'The heist with the broken elevator,',
  'The island where it always rains,',
  'The haunted library,',
  'The one where your dog finds the map,',
  'The submarine one,',
  'The detective game with the parrot,',
  'The snow level everybody hated,',
  'The little farming one,',
  'Our very first raid,',
  'The one with two moons,',
  'The old pinball table with the dragon,',
  'The space one where nobody answers the radio,',
  'The city of bells,',
]
export const moods = [
  'with the sound all the way up.',
  'with my brother on the other half of the screen.',
  'and this time I would read the notes on the wall.',
  'without a guide.',
  'for the music alone.',
  'and I would take the left door.',
  'on a rainy Sunday.',
  'just to be lost in it again.',
  'before I knew how it ends.',
  'with no idea what the second button does.',
  'and I would not skip a single line.',
  'in one sitting, with cocoa.',
  'and then straight away once more.',
]

export const replies = [
  'Oh, that one!',
  'I had forgotten about it. Thank you.',
  'Same. I still hum the menu.',
  'I never finished it. Should I?',
  'The left door was worse, believe me.',
  'My brother still has the save.',
  'You and me both.',
  'Installed it again because of you.',
  'That is my comfort game.',
  'No spoilers! Some of us are slow.',
  'The ending got me, too.',
]
