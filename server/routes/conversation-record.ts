import type { DMContextRecord, DMUserRecord } from 'app/api/records/direct-messages'
import type { Conversation } from '../world/conversations'
import { eventTeams } from '../world/event-teams'
import { lobbies } from '../world/lobbies'
import { isWaitingFor, lastMessage, previewOf, unreadOf } from '../world/messages'
import { type Person, people } from '../world/people'
import type { World } from '../world/world'
import { lobbyRecord } from './lobby-record'

export const memberRecord = ({ id, username, profilePicUrl, verified }: Person): DMUserRecord => ({
  user_id: id,
  username,
  profilePicUrl: profilePicUrl ?? '',
  verified: Number(verified),
})

export const membersOf = (world: World, { members }: Conversation) =>
  [...members].flatMap((id) => people(world).get(id) ?? []).map(memberRecord)

/** In the order in which the open chat has them. */
const namesOf = (people: DMUserRecord[]) =>
  people
    .map(({ username }) => username)
    .sort((one, other) => one.toLowerCase().localeCompare(other.toLowerCase()))
    .join(', ')

/** A conversation as one of its members sees it. */
export function conversationRecord(world: World, conversation: Conversation, viewer: string): DMContextRecord {
  const { id, context, objectId, requestedBy, isAdminSupport, createdAt, lastViewed } = conversation
  const members = membersOf(world, conversation)
  const others = members.filter(({ user_id }) => user_id !== viewer)
  const last = lastMessage(conversation)
  const event = context === 'event-teams' ? eventTeams(world).get(objectId ?? '')?.event : undefined
  const unreadCount = unreadOf(conversation, viewer).length
  return {
    id,
    context,
    object_id: objectId,
    event_id: event?.id,
    header_subtitle: event?.name,
    subtext: event?.name,
    created_at: createdAt,
    name: nameOf(world, conversation) ?? namesOf(others),
    users: members.map(({ user_id, ...member }) => ({ ...member, id: user_id })),
    lastMessageText: previewOf(last),
    lastMessageTimestamp: last?.created_at ?? null,
    hasUnread: unreadCount > 0,
    unreadCount,
    latestViewedDMId: lastViewed.get(viewer)?.id ?? null,
    is_admin_support: Number(isAdminSupport),
    is_pending_message_request: Number(requestedBy === viewer || isWaitingFor(conversation, viewer)),
    message_request_sender_user_id: requestedBy,
  }
}

function nameOf(world: World, { id, context, name }: Conversation) {
  if (context !== 'lobbies') return name
  const lobby = [...lobbies(world).values()].find(({ conversation }) => conversation.id === id)
  return lobby ? lobby.name || lobbyRecord(world, lobby).displayName || null : null
}
