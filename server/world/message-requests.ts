import { push } from '../live/push'
import { type Conversation, conversations } from './conversations'
import { DAY, limit } from './rate-limits'
import type { World } from './world'

/** Messages that a stranger may get before they have accepted. */
const MOST_MESSAGES = 5

/** Strangers to whom one person may write a first message. */
const newRequests = limit(30, DAY)

/** Kinds of messages, and of shared posts, that show a picture. */
const withPicture = ['image', 'video', 'youtube', 'twitch-clip']

const isFirst = ({ messages }: Conversation) => messages.size === 0

/** Whoever writes first becomes the requester, even if the other user opened the chat. */
export function askByWriting(conversation: Conversation, sender: string) {
  if (conversation.requestedBy && isFirst(conversation)) conversation.requestedBy = sender
}

/** Silently notifies the requester, whose open chat then allows pictures. */
export function acceptRequest(world: World, conversation: Conversation) {
  const { id, requestedBy } = conversation
  conversation.requestedBy = null
  if (requestedBy) push(world, requestedBy, { data: { object_type: 'direct-message-context', object_id: id } })
}

/** Accepts the message requests between two new friends. */
export function acceptAmongFriends(world: World, one: string, other: string) {
  for (const conversation of conversations(world).values()) {
    const { context, members, declinedBy } = conversation
    if (context !== 'users' || members.size !== 2 || !members.has(one) || !members.has(other)) continue
    declinedBy.clear()
    acceptRequest(world, conversation)
  }
}

/** Why this message can't be sent to a stranger yet, or undefined. */
export function refusalOf(world: World, conversation: Conversation, sender: string, type = 'text') {
  if (conversation.requestedBy !== sender) return
  if (isFirst(conversation) && newRequests.isReached(world, sender)) return 'TOO_MANY_STRANGERS'
  return withPicture.includes(type) || conversation.messages.size >= MOST_MESSAGES ? 'REQUEST_PENDING' : undefined
}

export function countRequest(world: World, conversation: Conversation, sender: string) {
  if (conversation.requestedBy === sender && isFirst(conversation)) newRequests.add(world, sender)
}
