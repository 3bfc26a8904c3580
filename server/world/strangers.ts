import type { Person } from './people'

/** Users to discover. Those with a status are online. */
const strangers: [username: string, status?: string][] = [
  // An old name, from before the length limit.
  ['the_one_who_always_picks_the_healer', 'Healing, obviously'],
  ['foxglove', 'Up for anything but ranked'],
  ['foxtrot_uniform'],
  ['arcticfox', 'Snowed in, so in queue'],
  ['FoxInSocks'],
  ['fennec', 'Two more and we are a team'],
  ['abacus'],
  ['avocadoToast', 'Breakfast and battle'],
  ['basalt'],
  ['bluebottle', 'Playing with sound off'],
  ['Caravan'],
  ['catapult', 'Aim is a state of mind'],
  ['cinnamon'],
  ['dazzle', 'Streaming at nine'],
  ['drumbeat'],
  ['eagle-ish'],
  ['espresso', 'Third cup'],
  ['flapjack'],
  ['galaxy_quilt', 'Building, not fighting'],
  ['gasket'],
  ['Harlequin'],
  ['hazelnut', 'New here, say hello'],
  ['iguana'],
  ['Jackdaw', 'Shiny things only'],
  ['kayak'],
  ['lantern', 'Night shift'],
  ['Macaroon'],
  ['magpie77'],
  ['narwhal', 'Looking for a fourth'],
  ['oatmeal'],
  ['pancake'],
  ['parsnip', 'One of us has to farm'],
  ['quasar'],
  ['radish', 'Just chatting'],
  ['Rattlesnake'],
  ['saffron'],
  ['sandcastle', 'Custom maps tonight'],
  ['tadpole'],
  ['tangerine', 'Back in the league'],
  ['umbra'],
  ['vanilla_bean'],
  ['walnut', 'Slow but steady'],
  ['xanadu'],
  ['yakitori', 'Hungry'],
  ['Zanzibar'],
]

type Stranger = Pick<Person, 'id' | 'username' | 'phone_number' | 'phone_country_code' | 'verified'>

export const strangerPeople = strangers.map(
  ([username], at): Stranger => ({
    id: `user-${username.toLowerCase()}`,
    username,
    phone_number: `20155503${String(at).padStart(2, '0')}`,
    phone_country_code: '1',
    verified: at % 12 === 1,
  }),
)

export const strangerStatuses = strangers.map(([, status], at) => [strangerPeople[at]?.id ?? '', status] as const)
