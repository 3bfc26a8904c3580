import type { LobbyRecord, LobbyUserRecord } from 'app/api/records/lobbies'
import { games } from '../world/games'
import type { Lobby } from '../world/lobbies'
import { people } from '../world/people'
import type { World } from '../world/world'

export function lobbyRecord(world: World, lobby: Lobby): LobbyRecord {
  const { id, name, leader, isPrivate, requestToJoin, membersCanInvite, createdAt, updatedAt } = lobby
  const played = games(world).filter((game) => lobby.games.has(game.id))
  return {
    id,
    name,
    displayName: name || `${people(world).get(leader)?.first_name ?? people(world).get(leader)?.username}'s Lobby`,
    purpose: played.map((game) => game.name).join(', ') || 'Just chatting',
    lead_user_id: leader,
    is_private: Number(isPrivate),
    request_to_join: Number(requestToJoin),
    members_can_invite: Number(membersCanInvite),
    lobbyUsers: [...lobby.members].flatMap((member) => lobbyUser(world, member) ?? []),
    userInDiscordChannel: false,
    room_id: null,
    created_at: createdAt,
    updated_at: updatedAt,
  }
}

export function lobbyUser(world: World, id: string): LobbyUserRecord | undefined {
  const person = people(world).get(id)
  return person && { user_id: id, username: person.username, profilePicUrl: person.profilePicUrl ?? '' }
}
