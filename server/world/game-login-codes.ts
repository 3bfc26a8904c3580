import { randomUUID } from 'node:crypto'
import type { GameConnectRecord } from 'app/api/records/games'
import { push } from '../live/push'
import { pictureUrl } from '../pictures/picture-url'
import { forgetRecords } from './forget'
import { connectAccount } from './game-accounts'
import { onDeletion, stateSlice, type World } from './world'

interface LoginCode {
  account: GameConnectRecord
  state: 'new' | 'scanned' | 'confirmed-on-phone' | 'confirmed' | 'denied'
  /** Who scanned it. */
  person?: string
}

const GAME = 'pga-tour-2k23-id'

/** By the code that the game shows. */
export const loginCodes = stateSlice(() => new Map<string, LoginCode>())
onDeletion(loginCodes, forgetRecords('person'))

/** Simulates a game that shows a code for connecting. */
export function showLoginCode(world: World, gamer_tag = 'Birdie_Ana') {
  const code = randomUUID().slice(0, 8)
  const account = {
    login_code_id: `login-${code}`,
    game_id: GAME,
    gameName: 'PGA TOUR 2K23',
    gameImgUrl: pictureUrl(world, 'game-icons', GAME),
    gamer_tag,
    game_avatar_url: pictureUrl(world, 'portraits', gamer_tag),
    platformName: 'Steam',
  }
  loginCodes(world).set(code, { account, state: 'new' })
  return code
}

/** Simulates the player's answer in the game, which counts only after the confirmation in the app. */
export function answerInGame(world: World, code: LoginCode, isConfirmed: boolean) {
  if (code.state !== 'confirmed-on-phone' || !code.person) return
  code.state = isConfirmed ? 'confirmed' : 'denied'
  if (isConfirmed) connectAccount(world, code.person, GAME, 'steam-platform-id', code.account.gamer_tag ?? '')
  push(world, code.person, { data: { data_push_type: `login_code_game_${isConfirmed ? 'confirm' : 'deny'}` } })
}
