import type { Conversation } from './conversations'
import { DAY, limit } from './limits'
import type { World } from './world'

/** Messages that a stranger may get before they have accepted. */
const MOST_MESSAGES = 5

/** Strangers to whom one person may write a first message. */
const newRequests = limit(30, DAY)

const isFirst = ({ messages }: Conversation) => messages.size === 0

/** Why a stranger is spared this message for now; undefined where they aren't. */
export function refusalOf(world: World, conversation: Conversation, sender: string, type = 'text') {
  if (conversation.requestedBy !== sender) return
  if (isFirst(conversation) && newRequests.isReached(world, sender)) return 'TOO_MANY_STRANGERS'
  const isUpload = ['image', 'video'].includes(type)
  return isUpload || conversation.messages.size >= MOST_MESSAGES ? 'REQUEST_PENDING' : undefined
}

export function countRequest(world: World, conversation: Conversation, sender: string) {
  if (conversation.requestedBy === sender && isFirst(conversation)) newRequests.add(world, sender)
}
