import type { Context } from 'hono'
import { keyOf } from '../answer-once'
import { conversations, conversationsOf, isCutOff, openConversation } from '../world/conversations'
import { areFriends } from '../world/friendships'
import { acceptRequest, askByWriting, countRequest, refusalOf } from '../world/message-requests'
import {
  isWaitingFor,
  liveMessages,
  livePaths,
  markViewed,
  removeMessage,
  sendMessage,
  unreadOf,
} from '../world/messages'
import { refreshDevices } from '../world/notifications'
import { people } from '../world/people'
import { addPost, canSee, type Post, posts } from '../world/posts'
import { mayGather } from '../world/rights'
import { conversationRecord, memberRecord, membersOf } from './conversation-record'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { sharedMatch } from './drawn/match-card'
import { eventSeenBy } from './events'
import { keepUpload } from './keep-upload'
import { matchSeenBy } from './match-player'
import { postRecord } from './post-record'
import { anything, file, flag, listOf, optional, readBody, text } from './read-body'

type Asked = Context<AppEnv>

const joinedInPath = (c: Asked) => {
  const conversation = found(conversations(c.var.world).get(c.req.param('id') ?? ''))
  if (!conversation.members.has(c.var.me.id)) throw refuse(403, 'NotAllowed')
  return conversation
}

export function conversationInPath(c: Asked) {
  const conversation = joinedInPath(c)
  if (isCutOff(c.var.world, conversation)) throw refuse(404, 'NotFound')
  return conversation
}

/** The conversation in the path, for answering a message request. Works even after a block. */
function requestInPath(c: Asked) {
  const conversation = joinedInPath(c)
  if (conversation.requestedBy && !isWaitingFor(conversation, c.var.me.id)) throw refuse(403, 'NotAllowed')
  return conversation
}

const messageInPath = ({ var: { world, me }, req }: Asked) => {
  const id = req.param('id') ?? ''
  const conversation = found(conversationsOf(world, me.id).find(({ messages }) => messages.has(id)))
  return { conversation, message: found(conversation.messages.get(id)) }
}

const list = (isPending: boolean) => (c: Asked) => {
  const { world, me } = c.var
  const theirs = conversationsOf(world, me.id).filter((one) =>
    isPending ? isWaitingFor(one, me.id) : !one.requestedBy || one.requestedBy === me.id,
  )
  return c.json(theirs.map((one) => conversationRecord(world, one, me.id)))
}

/** The conversation in the path, for those who may send such a message there. */
function writableInPath(c: Asked, type?: string) {
  const { world, me } = c.var
  const conversation = conversationInPath(c)
  if (isWaitingFor(conversation, me.id)) throw refuse(403, 'NotAllowed', 'Accept the request first.')
  askByWriting(conversation, me.id)
  const refusal = refusalOf(world, conversation, me.id, type)
  if (refusal) throw refuse(403, refusal)
  return conversation
}

const send = (c: Asked, content: Omit<Parameters<typeof sendMessage>[2], 'user_id'>) => {
  const { world, me } = c.var
  const conversation = writableInPath(c, content.type)
  countRequest(world, conversation, me.id)
  const key = keyOf(c)
  const message = sendMessage(world, conversation, { ...content, ...(key && { key }), user_id: me.id })
  if (message) markViewed(conversation, me.id, message)
  return c.json(message)
}

/** Shares an event or a match as an unlisted post, since the app renders it like one. */
function sendCard(c: Asked, text: string, card: Partial<Post> & { type: string }) {
  writableInPath(c)
  const { id } = addPost(c.var.world, { ...card, user_id: c.var.me.id, isUnlisted: true })
  return send(c, { type: card.type, text, shared_user_media_id: id })
}

const numberOr = (value: unknown) => Number(value) || null

/** The text that accompanies shared content. It may be missing. */
const words = (given: unknown) => text(given ?? '')

export const directMessages = createRouter()
  .get('/dm-contexts', list(false))
  .get('/dm-contexts/pending', list(true))
  .get('/dm-contexts/unread/count', (c) => {
    const { world, me } = c.var
    const excluded = (c.req.query('excludeContextTypes') ?? '').split(',')
    const counts = conversationsOf(world, me.id)
      .filter((one) => !excluded.includes(one.context) && !isWaitingFor(one, me.id))
      .map((one) => unreadOf(one, me.id).length)
    return c.json({
      unreadContextCount: counts.filter(Boolean).length,
      unreadMessageCount: counts.reduce((total, count) => total + count, 0),
    })
  })
  .get('/dm-contexts/:id', (c) => {
    const { world, me } = c.var
    return c.json(conversationRecord(world, conversationInPath(c), me.id))
  })
  .get('/dm-contexts/:id/users', (c) => c.json(membersOf(c.var.world, conversationInPath(c))))
  .get('/dm-contexts/:id/dms/unread/count', (c) => {
    const conversation = conversationInPath(c)
    const { id } = c.var.me
    const latestViewedDMId = conversation.lastViewed.get(id)?.id ?? null
    return c.json({ count: unreadOf(conversation, id).length, latestViewedDMId })
  })
  .get('/dm-contexts/:id/dms', (c) => {
    const { world, me } = c.var
    const { messages } = conversationInPath(c)
    const asked = (c.req.query('dm_ids') ?? '').split(',').flatMap((id) => messages.get(id) ?? [])
    const dms = asked.map((message) => {
      const post = posts(world).get(message.shared_user_media_id ?? '')
      // Not everybody in the chat may see what one of them has shared.
      const isShown = post && !post.archived && (post.isUnlisted || canSee(world, post, me.id))
      return { ...message, userMedia: isShown ? postRecord(world, post, me) : null }
    })
    return c.json({ dms, pagination: { isEndOfFeed: true, totalCount: dms.length } })
  })

  .post('/dm-contexts', async (c) => {
    const { world, me } = c.var
    const { userIds, is_admin_support: isAdminSupport = false } = await readBody(c, {
      userIds: listOf(text),
      is_admin_support: optional(flag),
    })
    const members = new Set([me.id, ...userIds])
    if (members.size < 2 || ![...members].every((id) => people(world).has(id))) throw refuse(400, 'BadRequest')
    if (isAdminSupport && !me.admin) throw refuse(403, 'NotAllowed')

    const known = [...conversations(world).values()].find(
      (one) =>
        one.context === 'users' &&
        one.isAdminSupport === isAdminSupport &&
        one.members.size === members.size &&
        [...members].every((id) => one.members.has(id)),
    )
    const [other = '', ...more] = [...members].filter((id) => id !== me.id)
    const isAllowed = isAdminSupport || (known ? !isCutOff(world, known) : mayGather(world, me.id, [other, ...more]))
    if (!isAllowed) throw refuse(403, 'CANNOT_CHAT')
    if (known?.declinedBy.delete(me.id)) acceptRequest(world, known)
    const isRequest = !more.length && !isAdminSupport && !areFriends(world, me.id, other)
    const conversation =
      known ?? openConversation(world, members, { isAdminSupport, requestedBy: isRequest ? me.id : null })
    return c.json(conversationRecord(world, conversation, me.id))
  })
  .post('/dm-contexts/:id/accept', (c) => {
    acceptRequest(c.var.world, requestInPath(c))
    return c.json({})
  })
  .post('/dm-contexts/:id/decline', (c) => {
    requestInPath(c).declinedBy.add(c.var.me.id)
    return c.json({})
  })
  .post('/dm-contexts/:id/join-dm', (c) => {
    const { world, me } = c.var
    const dbPaths = livePaths(conversationInPath(c))
    liveMessages(world).change([{ path: `${dbPaths.activeUsersDBPath}/${me.id}`, value: memberRecord(me) }])
    return c.json({ dbPaths })
  })

  .post('/dm-contexts/:id/dm', async (c) => {
    const message = await readBody(c, { text })
    if (!message.text) throw refuse(400, 'BadRequest')
    return send(c, message)
  })
  .post('/dm-contexts/:id/dm/media', async (c) => {
    const sent = await readBody(c, { file, text: optional(text), width: anything, height: anything })
    writableInPath(c, 'image')
    const { url, isVideo } = await keepUpload(c.var.world, sent.file)
    return send(c, {
      type: isVideo ? 'video' : 'image',
      text: sent.text ?? '',
      media_url: url,
      width_original: numberOr(sent.width),
      height_original: numberOr(sent.height),
    })
  })
  .post('/dm-contexts/:id/dm/shared-post', async (c) => {
    const message = await readBody(c, { text: words, shared_user_media_id: text })
    writableInPath(c, posts(c.var.world).get(message.shared_user_media_id)?.type ?? undefined)
    return send(c, { type: 'shared-post', ...message })
  })
  .post('/dm-contexts/:id/dm/event-share', async (c) => {
    const message = await readBody(c, { text: words, event_id: text })
    const eventShare = eventSeenBy(c, message.event_id)
    return sendCard(c, message.text, { type: 'event-share', eventShare })
  })
  .post('/dm-contexts/:id/dm/match-details', async (c) => {
    const shared = await readBody(c, { text: words, user_id: text, game_id: text, match_stats_id: text })
    return sendCard(c, shared.text, sharedMatch(c.var.world, matchSeenBy(c, shared)))
  })

  .delete('/dm/:id', (c) => {
    const { conversation, message } = messageInPath(c)
    if (message.user_id !== c.var.me.id) throw refuse(403, 'NotAllowed')
    removeMessage(c.var.world, conversation, message)
    return c.json({})
  })
  .post('/user-viewed-content/direct-message/:id', (c) => {
    const { conversation, message } = messageInPath(c)
    const { world, me } = c.var
    markViewed(conversation, me.id, message)
    refreshDevices(world, me.id, { object_type: 'direct-message-context', object_id: conversation.id })
    return c.json({})
  })
