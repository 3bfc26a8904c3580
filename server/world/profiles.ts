import { crowdId } from './crowd'
import { forgetKeys } from './forget'
import { onDeletion, stateSlice, type World } from './world'

interface Profile {
  about_text: string
  store_url: string | null
}

/** What people say about themselves; many say nothing. */
const bios: Record<string, string> = {
  ana: 'Healer by day, healer by night. Coffee between rounds. Ask me about Sunday golf.',
  ben: 'Shot caller with a bad map and a good heart. Lobby open most evenings. clips: tolva.example/ben',
  cara: 'I teach people to land. On four wheels, if possible.',
  rowan: 'Keeps the lights on at Night Owls.',
  nova_k: 'One more ranked game, then bed.',
  milo: 'Duo wanted. Must like bad jokes and worse aim.',
  'sunny-side': 'Support main. Send snacks.',
  dr_pixel: 'Doctor of pixels, not of medicine. Please stop asking about your knee.',
  LunaPark: 'Streams Tuesdays and Thursdays at nine. Five wins in a row is a lifestyle.',
  kestrel: 'Friends only, sorry!',
  mossy: 'Building a castle. It is going well. The moat is not.',
  TheLastWaffle99:
    'Climbing back to Gold since the spring of last year, one truly terrible week at a time. Wish me luck!!!!!!!!!',
}

const profiles = stateSlice(
  () => new Map<string, Profile>(),
  (all) => {
    for (const [name, about_text] of Object.entries(bios)) all.set(crowdId(name), { about_text, store_url: null })
  },
)
onDeletion(profiles, forgetKeys)

export const profileOf = (world: World, person: string): Profile =>
  profiles(world).get(person) ?? { about_text: '', store_url: null }

export const changeProfile = (world: World, person: string, changes: Partial<Profile>) =>
  profiles(world).set(person, { ...profileOf(world, person), ...changes })
