import { randomUUID } from 'node:crypto'
import type { DMContextType, DMRecord } from 'app/api/records/direct-messages'
import type { WebSocket } from 'ws'
import { isBlockedBetween } from './blocks'
import { oldChats } from './chats/seeds'
import { addMessages, hideAuthor, liveMessages } from './messages'
import { deleteUpload } from './uploads'
import { onDeletion, stateSlice, type World } from './world'

export interface Message extends DMRecord {
  text: string
  created_at: number
}

/** People who write to each other; only they may read it and join its voice channel. */
export interface Conversation {
  id: string
  context: DMContextType
  /** Null for chats that are named after their members or their lobby. */
  name: string | null
  /** The group or event team that it belongs to. */
  objectId: string | null
  /** Ids of people. */
  members: Set<string>
  /** Who wrote to a stranger; until the stranger accepts, it is a message request. */
  requestedBy: string | null
  /** Those who have declined it don't see it. */
  declinedBy: Set<string>
  isAdminSupport: boolean
  createdAt: number
  /** Oldest first. */
  messages: Map<string, Message>
  /** The newest message that each member has seen. */
  lastViewed: Map<string, Message>
}

export const conversations = stateSlice(
  () => new Map<string, Conversation>(),
  (_, world) => {
    for (const { members, lines, unread = 0, ...chat } of oldChats(world)) {
      const conversation = openConversation(world, members, chat)
      const messages = addMessages(world, conversation, lines)
      const [reader = '', ...others] = members
      const newest = messages.at(-1)
      const seen = conversation.requestedBy ? undefined : messages.at(-1 - unread)
      if (seen) conversation.lastViewed.set(reader, seen)
      if (newest) for (const other of others) conversation.lastViewed.set(other, newest)
    }
  },
)
/** A deleted user's messages remain, without name and picture. */
onDeletion(conversations, (all, person, world) => {
  for (const conversation of all.values()) {
    const { members, messages, declinedBy, lastViewed, requestedBy } = conversation
    if (members.has(person)) leaveConversation(world, conversation, person)
    declinedBy.delete(person)
    lastViewed.delete(person)
    hideAuthor(
      world,
      conversation,
      [...messages.values()].filter(({ user_id }) => user_id === person),
    )
    if (!members.size || requestedBy === person) endConversation(world, conversation)
  }
})

export function openConversation(world: World, members: Iterable<string>, known: Partial<Conversation> = {}) {
  const conversation: Conversation = {
    id: randomUUID(),
    context: 'users',
    name: null,
    objectId: null,
    requestedBy: null,
    declinedBy: new Set(),
    isAdminSupport: false,
    createdAt: Date.now(),
    messages: new Map(),
    lastViewed: new Map(),
    ...known,
    members: new Set(members),
  }
  conversations(world).set(conversation.id, conversation)
  showMembers(world, conversation, [...conversation.members])
  return conversation
}

/** Who is in the voice channel of each conversation, by the conversation's id and the person's. */
export const voiceRooms = stateSlice(() => new Map<string, Map<string, WebSocket>>())

/** The close code after which the app doesn't reconnect to the voice channel. */
export const REMOVED = 4009

/** Lists the members in the live database, whose security rules admit only them. */
function showMembers(world: World, { id, members }: Conversation, people: string[]) {
  const place = `/conversations/${id}/members`
  liveMessages(world).change(people.map((one) => ({ path: `${place}/${one}`, value: members.has(one) || null })))
}

export function joinConversation(world: World, conversation: Conversation, person: string) {
  conversation.members.add(person)
  showMembers(world, conversation, [person])
}

export function leaveConversation(world: World, conversation: Conversation, person: string) {
  conversation.members.delete(person)
  showMembers(world, conversation, [person])
  voiceRooms(world).get(conversation.id)?.get(person)?.close(REMOVED)
}

/** Also deletes the pictures and videos, whose URLs the members know. */
export function endConversation(world: World, { id, messages }: Conversation) {
  for (const { media_url } of messages.values()) deleteUpload(world, media_url ?? '')
  conversations(world).delete(id)
}

export const isMember = (world: World, conversation: string, person: string) =>
  conversations(world).get(conversation)?.members.has(person) ?? false

/** While one of two users has blocked the other, neither can open their chat. */
export const isCutOff = (world: World, { context, members, isAdminSupport }: Conversation) => {
  const [one = '', other = '', ...more] = members
  return context === 'users' && !isAdminSupport && !more.length && isBlockedBetween(world, one, other)
}

export const conversationsOf = (world: World, person: string) =>
  [...conversations(world).values()].filter(
    (one) => one.members.has(person) && !one.declinedBy.has(person) && !isCutOff(world, one),
  )
