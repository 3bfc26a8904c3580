import type { UserMatchRecord } from 'app/api/records/match-stats'
import { LOL, matchesOf, VALORANT } from '../world/matches/matches'
import type { World } from '../world/world'
import { lolMatch } from './lol-record'
import { valorantMatch } from './valorant-record'

const RECENT = 10

/** A person's latest matches with others of the lobby, in games that the app draws itself. */
export const matchesTogether = (world: World, userId: string, members = new Set<string>()): UserMatchRecord[] =>
  [VALORANT, LOL]
    .flatMap((game) => matchesOf(world, userId, game))
    .filter(({ people }) => people.some((person) => person !== userId && members.has(person)))
    .sort((a, b) => b.playedAt - a.playedAt)
    .slice(0, RECENT)
    .map((match) => (match.game_id === LOL ? lolMatch : valorantMatch)(world, match, userId))
