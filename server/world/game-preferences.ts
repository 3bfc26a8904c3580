import type { GamePreferencesRecord, LFGOptionRecord } from 'app/api/records/lfg'
import { part, type World } from './world'

const options = (labels: string[], more: Partial<LFGOptionRecord> = {}) =>
  Object.fromEntries(
    labels.map((label, order) => [
      label.toLowerCase().replaceAll(' ', '-'),
      { label, order, value: order === 0, ...more },
    ]),
  )

const valorant: GamePreferencesRecord = {
  matchTypes: {
    ...options(['Competitive', 'Unrated', 'Swiftplay'], { type: 'multi', roleSet: 'agents', mapSet: 'standard' }),
    ...options(['Team Deathmatch'], { type: 'exclusive', mapSet: 'deathmatch', value: false }),
  },
  roleSets: { agents: { teamSize: 5, roles: options(['Duelist', 'Initiator', 'Controller', 'Sentinel']) } },
  mapSets: {
    standard: { maps: options(['Ascent', 'Bind', 'Haven', 'Lotus', 'Split', 'Sunset']) },
    deathmatch: { maps: options(['District', 'Kasbah', 'Piazza']) },
  },
}

const anyGame: GamePreferencesRecord = {
  matchTypes: options(['Ranked', 'Casual'], { type: 'multi', roleSet: 'team' }),
  roleSets: { team: { teamSize: 4, roles: {} } },
}

const saved = part(() => new Map<string, GamePreferencesRecord>())

export const preferencesOf = (world: World, person: string, game: string): GamePreferencesRecord =>
  saved(world).get(`${person} ${game}`) ?? (game === 'valorant-id' ? valorant : anyGame)

export const savePreferences = (world: World, person: string, game: string, preferences: GamePreferencesRecord) =>
  void saved(world).set(`${person} ${game}`, preferences)
