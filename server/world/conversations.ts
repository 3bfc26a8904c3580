import { randomUUID } from 'node:crypto'
import type { WebSocket } from 'ws'
import { part, type World } from './world'

/** A conversation; only its members may join its voice channel. */
export interface Conversation {
  id: string
  /** User ids. */
  members: Set<string>
}

export const conversations = part(() => new Map<string, Conversation>())

export function openConversation(world: World, members: Iterable<string>): Conversation {
  const conversation = { id: randomUUID(), members: new Set(members) }
  conversations(world).set(conversation.id, conversation)
  return conversation
}

/** Who is in the voice channel of each conversation: user ids by conversation id. */
export const voiceRooms = part(() => new Map<string, Map<string, WebSocket>>())

/** Closes a voice socket for good: the app doesn't reconnect. */
export const REMOVED = 4009

export function leaveConversation(world: World, { id, members }: Conversation, person: string) {
  members.delete(person)
  voiceRooms(world).get(id)?.get(person)?.close(REMOVED)
}

export const isMember = (world: World, conversation: string, person: string) =>
  conversations(world).get(conversation)?.members.has(person) ?? false

export const conversationsOf = (world: World, person: string) =>
  [...conversations(world).values()].filter(({ members }) => members.has(person))
