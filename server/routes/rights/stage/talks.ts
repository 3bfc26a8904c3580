import { openConversation } from '../../../world/conversations'
import { enterLobby, lobbies, openLobby } from '../../../world/lobbies'
import { lobbyRequests } from '../../../world/lobby-requests'
import { addMessages } from '../../../world/messages'
import type { World } from '../../../world/world'

/** Chats and a lobby. */
export function addTalks(world: World) {
  const write = (id: string, ...members: string[]) => {
    const chat = openConversation(world, members, { id })
    addMessages(world, chat, [{ id: `${id}-message`, user_id: 'owner', text: 'SECRET' }])
    return chat
  }
  write('chat', 'owner', 'friend')
  write('lost-chat', 'owner', 'blocked')
  write('chat-request', 'owner', 'stranger').requestedBy = 'owner'

  const lobby = openLobby(world, 'owner')
  lobbies(world).delete(lobby.id)
  lobbies(world).set('lobby', Object.assign(lobby, { id: 'lobby' }))
  enterLobby(world, lobby, 'friend')
  lobby.kicked.add('banned')
  lobbyRequests(world).set('invite', { id: 'invite', lobby, person: 'stranger', sender: 'owner' })
  lobbyRequests(world).set('wish', { id: 'wish', lobby, person: 'moderator', sender: 'moderator' })
}
