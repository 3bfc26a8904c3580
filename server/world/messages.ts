import { randomUUID } from 'node:crypto'
import { databaseNamed } from '../live/database'
import { push } from '../live/push'
import { isBlockedBetween } from './blocks'
import type { Conversation, Message } from './conversations'
import { mutedBy } from './mutes'
import { mayDisturb } from './notification-settings'
import { type Person, people } from './people'
import { deleteUpload } from './uploads'
import type { World } from './world'

/** Where apps follow a conversation in the live database. Only the server writes messages there. */
export const livePaths = ({ id }: Conversation) => ({
  messagesDBPath: `/conversations/${id}/messages`,
  activeUsersDBPath: `/conversations/${id}/active-users`,
})

export const liveMessages = (world: World) => databaseNamed(world, 'messages')

const publish = (world: World, conversation: Conversation, messages: Message[]) =>
  liveMessages(world).change(
    messages.map((message) => ({ path: `${livePaths(conversation).messagesDBPath}/${message.id}`, value: message })),
  )

type Content = Partial<Message> & Pick<Message, 'user_id'>

/** Adds messages, oldest first, without push messages. */
export function addMessages(world: World, conversation: Conversation, contents: Content[]) {
  const messages = contents.map((content): Message => {
    const now = Date.now()
    return {
      id: randomUUID(),
      direct_messages_context_id: conversation.id,
      type: 'text',
      text: '',
      profilePicUrl: people(world).get(content.user_id)?.profilePicUrl ?? '',
      created_at: now,
      updated_at: now,
      ...content,
    }
  })
  for (const message of messages) conversation.messages.set(message.id, message)
  publish(world, conversation, messages)
  return messages
}

/** Whether the conversation is a message request that this person has yet to answer. Its sender can't. */
export const isWaitingFor = ({ requestedBy, messages }: Conversation, person: string) =>
  requestedBy !== null && requestedBy !== person && messages.size > 0

const notification_type = 'new_direct_message'

/** Push messages announce a stranger's request only once, and don't show its text until it is accepted. */
export function sendMessage(world: World, conversation: Conversation, content: Content) {
  const [message] = addMessages(world, conversation, [content])
  const sender = people(world).get(content.user_id)
  for (const id of conversation.members) {
    const person = people(world).get(id)
    if (!person || person === sender || conversation.declinedBy.has(id)) continue
    const isRequest = isWaitingFor(conversation, id)
    const muted = mutedBy(world, person)
    const isSilent =
      muted['direct-message-context']?.includes(conversation.id) ||
      muted.user?.includes(content.user_id) ||
      !mayDisturb(world, id, { notification_type }) ||
      isBlockedBetween(world, id, content.user_id) ||
      (isRequest && conversation.messages.size > 1)
    const banner = isRequest
      ? { title: 'New message request', body: 'Somebody you don’t know wrote to you.' }
      : { title: sender?.username, body: previewOf(message) ?? '' }
    push(world, id, {
      notification: isSilent ? undefined : banner,
      data: {
        notification_type,
        object_type: 'direct-message-context',
        object_id: conversation.id,
        ...(!isSilent && { showInForeground: 'true' }),
      },
    })
  }
  return message
}

export function hideAuthor(world: World, conversation: Conversation, messages: Message[]) {
  for (const message of messages) Object.assign(message, { user_id: '', profilePicUrl: '', updated_at: Date.now() })
  publish(world, conversation, messages)
}

/** Updates the author's picture in their messages. */
export function showAuthor(world: World, conversation: Conversation, { id, profilePicUrl }: Person) {
  const messages = [...conversation.messages.values()].filter(({ user_id }) => user_id === id)
  for (const message of messages) Object.assign(message, { profilePicUrl, updated_at: Date.now() })
  publish(world, conversation, messages)
}

export function removeMessage(world: World, conversation: Conversation, message: Message) {
  if (message.media_url) deleteUpload(world, message.media_url)
  Object.assign(message, { archived: true, text: '', media_url: null, thumbnail_img_url: null, updated_at: Date.now() })
  publish(world, conversation, [message])
}

/** The line that stands for a message in lists. */
export function previewOf(message?: Message) {
  if (!message) return null
  if (message.archived) return 'Message Removed'
  const kinds: Record<string, string> = { image: 'Sent a picture', video: 'Sent a video' }
  return message.text || kinds[message.type] || 'Shared something'
}

export const lastMessage = ({ messages }: Conversation) => [...messages.values()].at(-1)

export function markViewed({ lastViewed }: Conversation, person: string, message: Message) {
  if (message.created_at >= (lastViewed.get(person)?.created_at ?? 0)) lastViewed.set(person, message)
}

/** What the others have written since the person last looked. */
export function unreadOf({ messages, lastViewed }: Conversation, person: string) {
  const seenUntil = lastViewed.get(person)?.created_at ?? 0
  return [...messages.values()].filter(({ user_id, created_at }) => user_id !== person && created_at > seenUntil)
}
