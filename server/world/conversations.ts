import { randomUUID } from 'node:crypto'
import { part, type World } from './world'

/** People who write to each other; only they may join its voice channel. */
export interface Conversation {
  id: string
  /** Ids of people. */
  members: Set<string>
}

export const conversations = part(() => new Map<string, Conversation>())

export function openConversation(world: World, members: Iterable<string>): Conversation {
  const conversation = { id: randomUUID(), members: new Set(members) }
  conversations(world).set(conversation.id, conversation)
  return conversation
}

export const isMember = (world: World, conversation: string, person: string) =>
  conversations(world).get(conversation)?.members.has(person) ?? false

export const conversationsOf = (world: World, person: string) =>
  [...conversations(world).values()].filter(({ members }) => members.has(person))
