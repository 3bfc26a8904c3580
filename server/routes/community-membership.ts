import { isValidEmail } from 'app/utils/patterns'
import type { Context } from 'hono'
import {
  beginMembership,
  type Community,
  communities,
  endMembership,
  mayBeMember,
  permissionsIn,
} from '../world/communities'
import { communityInvites, inviteToCommunity, settleInvites } from '../world/community-invites'
import { logActivity } from '../world/community-log'
import { hasLetInAnother, rememberAddress } from '../world/entry-addresses'
import { enterMailedCode, mailCode } from '../world/mailed-codes'
import { HOUR, limit } from '../world/rate-limits'
import { communityFor, communityInPath } from './communities'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { listOf, optional, readBody, text } from './read-body'

type Asked = Context<AppEnv>

const keyOf = ({ id }: Community, { var: { me } }: Asked) => `${id} ${me.id}`

function join(c: Asked, community: Community) {
  const { world, me } = c.var
  if (!mayBeMember(world, community, me.id)) throw refuse(403, 'NotAuthorized')
  beginMembership(world, community, me.id)
  settleInvites(world, community, me.id, true)
}

const wrongCodes = limit(5, HOUR)

/** Whether the code lets the user in. Only some private communities require one: their own, or one sent by mail. */
function opens(c: Asked, community: Community, code?: string) {
  const { world } = c.var
  const { entry } = community
  if (!entry) return true
  const key = keyOf(community, c)
  if (wrongCodes.isReached(world, key)) throw refuse(429, 'TooManyRequests')
  const mail = enterMailedCode(world, key, code)
  const isRight = entry.type === 'code' ? String(code).toUpperCase() === entry.code : Boolean(mail)
  if (!isRight && code) wrongCodes.add(world, key)
  // Checked only after the code, so that nobody else learns whose address it is.
  if (mail && hasLetInAnother(world, community.id, mail.to, c.var.me.id))
    throw refuse(409, 'ADDRESS_TAKEN', 'This address has already let another account in.')
  return isRight
}

/** The invitation in the path, for the person it was sent to. */
function inviteInPath(c: Asked) {
  const invite = communityInvites(c.var.world).get(c.req.param('id') ?? '')
  if (invite?.to !== c.var.me.id) throw refuse(404, 'NotFound')
  return { community: found(communities(c.var.world).get(invite.community)), from: invite.from }
}

export const communityMembership = createRouter()
  .post('/communities/:id/join', async (c) => {
    const community = communityInPath(c)
    const { world, me } = c.var
    const { code } = await readBody(c, { code: optional(text) })
    if (!community.members.has(me.id) && !opens(c, community, code)) throw refuse(403, 'NotAuthorized')
    join(c, community)
    const mail = enterMailedCode(world, keyOf(community, c), code)
    if (mail) rememberAddress(world, community.id, mail.to, me.id)
    return c.json({})
  })

  .post('/communities/:id/leave', (c) => {
    const { world, me } = c.var
    const community = communityInPath(c)
    if (community.members.get(me.id) === 'owner') throw refuse(403, 'NotAuthorized')
    if (endMembership(community, me.id))
      logActivity(world, { community_id: community.id, user_id: me.id, activity_type: 'leave-community' })
    return c.json({})
  })

  .post('/communities/:id/code', async (c) => {
    const community = communityInPath(c)
    const { code } = await readBody(c, { code: text })
    if (!opens(c, community, code)) throw refuse(400, 'INVALID_CODE', 'Incorrect Code. Please try again.')
    return c.json({})
  })

  .post('/communities/:id/verify-email', async (c) => {
    const community = communityInPath(c)
    const { entry } = community
    const { email } = await readBody(c, { email: text })
    if (entry?.type !== 'email') throw refuse(400, 'BadRequest')
    // A quoted name could contain further addresses.
    if (!isValidEmail(email) || email.includes('"') || !email.toLowerCase().endsWith(`@${entry.domain}`))
      throw refuse(400, 'invalidEmail', `Only addresses that end in @${entry.domain} are let in.`)
    const { world, me } = c.var
    if (!mailCode(world, me.id, keyOf(community, c), email)) throw refuse(429, 'TooManyRequests')
    return c.json({})
  })
  .post('/communities/:id/verify-email-code', async (c) => {
    const { code } = await readBody(c, { code: text })
    if (!opens(c, communityInPath(c), code)) throw refuse(400, 'INVALID_CODE', 'Incorrect Code. Please try again.')
    return c.json({})
  })

  .post('/communities/:id/invites', async (c) => {
    const community = communityFor(c, 'send_community_invite')
    const { world, me } = c.var
    const { userIds } = await readBody(c, { userIds: listOf(text) })
    for (const id of new Set(userIds)) inviteToCommunity(world, community, me.id, id)
    return c.json({})
  })
  .post('/community-invites/:id/accept', (c) => {
    const { community, from } = inviteInPath(c)
    if (community.entry && !permissionsIn(community, from).includes('send_community_invite')) {
      settleInvites(c.var.world, community, c.var.me.id, false)
      throw refuse(404, 'NotFound')
    }
    join(c, community)
    return c.json({})
  })
  .post('/community-invites/:id/decline', (c) => {
    settleInvites(c.var.world, inviteInPath(c).community, c.var.me.id, false)
    return c.json({})
  })
