import type { GamePreferencesRecord, LFGOptionRecord } from 'app/api/records/lfg'
import { pictureUrl } from '../pictures/picture-url'
import { forgetKeys } from './forget'
import { onDeletion, stateSlice, type World } from './world'

type Options = Record<string, LFGOptionRecord>

const keyOf = (label: string) => label.toLowerCase().replaceAll(' ', '-')

const options = (labels: string[], more: Partial<LFGOptionRecord> = {}): Options =>
  Object.fromEntries(labels.map((label, order) => [keyOf(label), { label, order, value: order === 0, ...more }]))

/** Agents by role. Match types and roles have signs of `server/pictures`. */
const agents = {
  duelist: ['Ember', 'Volt', 'Shiv', 'Comet', 'Mirage'],
  initiator: ['Beacon', 'Falcon', 'Tremor'],
  controller: ['Haze', 'Tide', 'Nimbus'],
  sentinel: ['Bastion', 'Lattice', 'Warden'],
}
const matchTypes = { Competitive: 'trophy', Unrated: 'swordCross', Swiftplay: 'flash', 'Team Deathmatch': 'skull' }
const roles = { Duelist: 'fire', Initiator: 'flash', Controller: 'snowflake', Sentinel: 'chessRook' }

const withSigns = (world: World, all: Options, signs: Record<string, string>): Options =>
  Object.fromEntries(
    Object.entries(all).map(([key, option]) => [
      key,
      { ...option, imgUrl: pictureUrl(world, 'signs', signs[option.label] ?? 'star') },
    ]),
  )

const valorant = (world: World): GamePreferencesRecord => {
  const team = { type: 'multi', roleSet: 'standard', mapSet: 'standard' } as const
  const three = { minCharacterSelect: 3, maxCharacterSelect: 3 }
  return {
    matchTypes: withSigns(
      world,
      {
        ...options(['Competitive', 'Unrated', 'Swiftplay'], { ...team, ...three }),
        ...options(['Team Deathmatch'], { ...team, type: 'exclusive', value: false, mapSet: 'deathmatch', order: 3 }),
      },
      matchTypes,
    ),
    roleSets: { standard: { teamSize: 5, roles: withSigns(world, options(Object.keys(roles)), roles) } },
    mapSets: {
      standard: { maps: options(['Ascent', 'Bind', 'Haven', 'Lotus', 'Split', 'Sunset'], { value: true }) },
      deathmatch: { maps: options(['District', 'Kasbah', 'Piazza'], { value: true }) },
    },
    characters: Object.fromEntries(
      Object.entries(agents).flatMap(([role, labels]) =>
        labels.map((label) => [
          keyOf(label),
          { label, role, value: false, imgUrl: pictureUrl(world, 'portraits', label) },
        ]),
      ),
    ),
  }
}

const league: GamePreferencesRecord = {
  matchTypeSets: options(['Rift', 'Other modes'], { type: 'multi' }),
  matchTypes: {
    ...options(['Ranked', 'Normal Draft'], { type: 'multi', roleSet: 'rift', matchTypeSet: 'rift' }),
    ...options(['One Lane'], {
      type: 'exclusive',
      roleSet: 'lane',
      matchTypeSet: 'other-modes',
      value: false,
      order: 2,
    }),
  },
  roleSets: {
    rift: { teamSize: 5, roles: options(['Top', 'Jungle', 'Mid', 'Bottom', 'Support'], { type: 'multi' }) },
    lane: { teamSize: 5, roles: {} },
  },
}

const anyGame: GamePreferencesRecord = {
  matchTypes: options(['Ranked', 'Casual'], { type: 'multi', roleSet: 'team' }),
  roleSets: { team: { teamSize: 4, roles: {} } },
}

const saved = stateSlice(() => new Map<string, GamePreferencesRecord>())
onDeletion(saved, forgetKeys)

const initial = (world: World, game: string) => {
  if (game === 'valorant-id') return valorant(world)
  return game === 'league-of-legends-id' ? league : anyGame
}

export const preferencesOf = (world: World, person: string, game: string): GamePreferencesRecord =>
  saved(world).get(`${person} ${game}`) ?? initial(world, game)

/** The game's options with the user's choices. Ignores everything that the game doesn't offer. */
function choose<Offered>(offered: Offered, given: unknown): Offered {
  if (typeof offered !== 'object' || offered === null || typeof given !== 'object' || given === null) return offered
  const chosen = Object.entries(offered).map(([key, known]) => {
    const value = (given as Record<string, unknown>)[key]
    return [key, key === 'value' && typeof value === 'boolean' ? value : choose(known, value)]
  })
  return Object.fromEntries(chosen) as Offered
}

export const savePreferences = (world: World, person: string, game: string, given: unknown) =>
  void saved(world).set(`${person} ${game}`, choose(initial(world, game), given))
