import { randomUUID } from 'node:crypto'
import type { GameAuthorizationRecord, GameConnectRecord, GameVerificationRecord } from 'app/api/records/games'
import type { Context } from 'hono'
import { maySee } from '../world/events'
import { forgetKeys, forgetRecords } from '../world/forget'
import { claimAccount, connectAccount, officialCommunitiesOf, officialEventsOf } from '../world/game-accounts'
import { loginCodes } from '../world/game-login-codes'
import { games } from '../world/games'
import { connectGame } from '../world/user-games'
import { onDeletion, stateSlice } from '../world/world'
import { communityRecord } from './community-record'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { eventRecord } from './event-record'
import { dictionaryOf, optional, readBody, readWhole, text } from './read-body'

/** Verifications that wait until the user does something in the game, by user id. */
const waiting = stateSlice(() => new Map<string, GameVerificationRecord[]>())
export const authorizations = stateSlice(() => new Map<string, GameAuthorizationRecord>())
onDeletion(waiting, forgetKeys)
onDeletion(authorizations, forgetRecords('user_id'))

/** Games in which the player must also confirm. */
const careful = ['rocket-league-id']

const gameInPath = (c: Context<AppEnv>) => found(games(c.var.world).find(({ id }) => id === c.req.param('id')))

const communitiesOfGame = (c: Context<AppEnv>) =>
  officialCommunitiesOf(c.var.world, gameInPath(c).id).map((community) =>
    communityRecord(c.var.world, community, c.var.me),
  )

const codeInPath = (c: Context<AppEnv>) => {
  const codes = [...loginCodes(c.var.world).values()]
  return found(
    codes.find(({ account, person }) => account.login_code_id === c.req.param('id') && person === c.var.me.id),
  )
}

const authorizationInPath = (c: Context<AppEnv>) => {
  const authorization = found(authorizations(c.var.world).get(c.req.param('id') ?? ''))
  if (authorization.user_id !== c.var.me.id) throw refuse(403, 'NotAuthorized')
  return authorization
}

/** The ways to prove the ownership of a game account. */
export const gameAccounts = createRouter()
  .get('/user-game-verifications', (c) => c.json(waiting(c.var.world).get(c.var.me.id) ?? []))
  .post('/user-game-verifications', async (c) => {
    const { world, me } = c.var
    const {
      game_id,
      platform_id = '',
      gamer_tag = '',
      additional_answers,
    } = await readBody(c, {
      game_id: text,
      platform_id: optional(text),
      gamer_tag: optional(text),
      additional_answers: optional(dictionaryOf(text)),
    })
    const game = found(games(world).find(({ id }) => id === game_id))
    const others = (waiting(world).get(me.id) ?? []).filter((one) => one.game_id !== game.id)
    if (careful.includes(game.id) && others.length === (waiting(world).get(me.id) ?? []).length) {
      const steps_data = { userActionStatus: 'PENDING' }
      waiting(world).set(me.id, [...others, { game_id, platform_id, gamer_tag, additional_answers, steps_data }])
      return c.json({ status: 'PENDING', message: `Start ${game.name} and accept the friend request from Tolva.` })
    }
    waiting(world).set(me.id, others)
    connectGame(world, me.id, { id: game.id, platform_id, gamer_tag })
    return c.json({ status: 'DONE' })
  })
  .delete('/user-game-verifications', (c) => {
    const { world, me } = c.var
    const others = (waiting(world).get(me.id) ?? []).filter(({ game_id }) => game_id !== c.req.query('game_id'))
    waiting(world).set(me.id, others)
    return c.json({})
  })
  .post('/verify-game/:id', async (c) => {
    const { id, platformIds } = gameInPath(c)
    const [gamer_tag = ''] = Object.values(await readWhole(c, dictionaryOf(text)))
    connectGame(c.var.world, c.var.me.id, { id, platform_id: platformIds[0] ?? '', gamer_tag })
    return c.json({ status: 'DONE' })
  })

  /** The token names the account, see the sign-on page. */
  .post('/riot/verify-game/:id', async (c) => {
    const { world, me } = c.var
    const { token } = await readBody(c, { token: text })
    const account = Buffer.from(token, 'base64url').toString()
    if (!claimAccount(world, me.id, account)) throw refuse(409, 'Conflict', 'The account belongs to another user.')
    connectAccount(world, me.id, gameInPath(c).id, 'riot-platform-id', account)
    return c.json({})
  })

  .get('/games/:id/default-communities', (c) => c.json(communitiesOfGame(c)))
  .get('/games/:id/default-joins', (c) => {
    const { world, me } = c.var
    const theirs = officialEventsOf(world, gameInPath(c).id).filter((event) => maySee(world, event, me.id))
    return c.json({ communities: communitiesOfGame(c), events: theirs.map((event) => eventRecord(world, event, me)) })
  })

  .post('/login-codes/scan', async (c) => {
    const scanned = await readBody(c, { code: text })
    const code = loginCodes(c.var.world).get(scanned.code)
    if (!code) throw refuse(404, 'LOGIN_CODE_NOT_FOUND')
    if (code.state !== 'new') throw refuse(409, 'LOGIN_CODE_ALREADY_SCANNED')
    Object.assign(code, { state: 'scanned', person: c.var.me.id })
    return c.json<GameConnectRecord>(code.account)
  })
  .post('/login-codes/:id/confirm-phone', (c) => {
    const code = codeInPath(c)
    if (code.state === 'scanned') code.state = 'confirmed-on-phone'
    return c.json({ loginCodeStatus: code.state })
  })
  .post('/login-codes/:id/deny-phone', (c) => {
    codeInPath(c).state = 'denied'
    return c.json({})
  })

  /** The claim code names the Steam account, see the sign-on page. */
  .post('/user-game-authorizations/claim', async (c) => {
    const { claim_code } = await readBody(c, { claim_code: text })
    const gamer_tag = Buffer.from(claim_code, 'base64url').toString()
    const authorization = {
      id: randomUUID(),
      user_id: c.var.me.id,
      platform_id: 'steam-platform-id',
      game_id: null,
      external_platform_id: `steam-${gamer_tag}`,
      gamer_tag,
      data: {},
      claim_code,
    }
    authorizations(c.var.world).set(authorization.id, authorization)
    return c.json(authorization)
  })
  .patch('/user-game-authorizations/:id', async (c) => {
    const changes = await readBody(c, { game_id: optional(text), data: optional(dictionaryOf(text)) })
    return c.json(Object.assign(authorizationInPath(c), changes))
  })
  .post('/user-game-authorizations/:id/finish', (c) => {
    const { world, me } = c.var
    const { game_id, gamer_tag } = authorizationInPath(c)
    if (!claimAccount(world, me.id, gamer_tag ?? '')) throw refuse(409, 'Conflict', 'It belongs to another user.')
    connectGame(world, me.id, { id: game_id ?? '', platform_id: 'steam-platform-id', gamer_tag: gamer_tag ?? '' })
    return c.json({})
  })
