import type { LFGEventRecord, UserGameStatsRecord } from 'app/api/records/lfg'
import { dice } from '../pictures/dice'
import { pictureUrl } from '../pictures/picture-url'
import type { Party, Search } from '../world/looking-for-group/searches'
import { people } from '../world/people'
import { maySee } from '../world/privacy'
import { gamerTagFor } from '../world/user-games'
import type { World } from '../world/world'

const ranks = ['Bronze', 'Silver', 'Gold', 'Platinum', 'Diamond']

/** Generated statistics, always the same for a person and game. */
function statsOf(world: World, person: string, game: string): UserGameStatsRecord {
  const { pick, between } = dice(`${person} ${game}`)
  const rank = pick(ranks)
  const stat = (key: string, label: string, value: number | string, order: number) => [
    key,
    { key, label, value, order },
  ]
  return {
    rankText: `${rank} ${pick(['I', 'II', 'III'])}`,
    iconUrl: pictureUrl(world, 'badges', rank),
    stats: Object.fromEntries([
      stat('win-rate', 'Win rate', `${Math.round(between(41, 62))}%`, 0),
      stat('kda', 'KDA', Math.round(between(80, 290)) / 100, 1),
      stat('matches', 'Matches', Math.round(between(60, 2400)), 2),
    ]),
  }
}

function memberRecord(world: World, search: Search, viewer: string): LFGEventRecord {
  const { id, person, party, choices, status, role, character, createdAt, updatedAt } = search
  const { username = '', profilePicUrl } = people(world).get(person) ?? {}
  return {
    id,
    game_id: party.game,
    lead_user_id: person,
    lfg_matchup_id: party.group?.id ?? party.id,
    game_preferences: choices,
    stats_metadata: maySee(world, viewer, person, 'game-stats') ? statsOf(world, person, party.game) : null,
    status,
    skill_level: 0,
    role: role ?? null,
    character_key: character ?? null,
    created_at: createdAt,
    updated_at: updatedAt,
    lead_user: {
      id: person,
      username,
      profilePicUrl: profilePicUrl ?? '',
      gamertag: gamerTagFor(world, viewer, person, party.game) ?? username,
    },
  }
}

/** The group that was found; before that, the lobby that searches together. */
function matchupRecord(world: World, party: Party, viewer: string): LFGEventRecord['matchup'] {
  const { group, game, searches: own } = party
  const members = group?.parties.flatMap(({ searches }) => searches) ?? own
  const [first] = members
  if (!first || members.length < 2) return undefined
  return {
    id: group?.id ?? party.id,
    game_id: game,
    preferences: { matchTypes: own[0]?.choices.matchTypes },
    status: group ? 'accept-pending' : 'waiting-lobby-roles',
    created_at: first.createdAt,
    updated_at: group?.foundAt ?? first.updatedAt,
    lfgEvents: members.map((member) => memberRecord(world, member, viewer)),
  }
}

/** A search as its user sees it. */
export const searchRecord = (world: World, search: Search): LFGEventRecord => ({
  ...memberRecord(world, search, search.person),
  matchup: matchupRecord(world, search.party, search.person),
})
