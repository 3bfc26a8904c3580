import type { Cases } from '../testing/cases'
import type { gameVerification } from './game-verification'

const verification = { game_id: 'g', platform_id: 'p', gamer_tag: 'tag', additional_answers: { a: 'b' } }

export const gameVerificationCases: Cases<typeof gameVerification> = {
  getGameVerifications: {
    asks: 'GET /user-game-verifications',
    reply: [verification],
    gives: {
      gameVerifications: [{ ...verification, game: 'g', platform: 'p', gamerTag: 'tag', additonalAnswers: { a: 'b' } }],
    },
  },
  saveGameVerification: [
    {
      args: [
        {
          game: { id: 'g', statsAuthUserFields: [] },
          platform: { id: 'p' },
          gamerTag: 'tag',
          additonalAnswers: { a: 'b' },
        },
      ],
      asks: 'POST /user-game-verifications',
      sends: verification,
      reply: { status: 'PENDING', message: 'm', id: 1 },
      gives: { status: 'PENDING', message: 'm' },
    },
    {
      args: [{ game: { id: 'gameId', statsAuthUserFields: ['a'] }, additonalAnswers: { a: 'b' } }],
      asks: 'POST /verify-game/gameId',
      sends: { a: 'b' },
      reply: null,
    },
  ],
  removeUserGameVerifications: { args: ['gameId'], asks: 'DELETE /user-game-verifications?game_id=gameId' },
  verifyRiotGame: { args: ['token', 'gameId'], asks: 'POST /riot/verify-game/gameId', sends: { token: 'token' } },
  saveSteamId: { args: ['steamId'], asks: 'POST /steam/id', sends: { steamId: 'steamId' } },
  claimUserGameAuthorization: {
    args: ['claimCode'],
    asks: 'POST /user-game-authorizations/claim',
    sends: { claim_code: 'claimCode' },
    gives: 'data',
  },
  patchUserGameAuthorization: {
    args: [{ id: 'authorizationId', game_id: 'g', data: {} }],
    asks: 'PATCH /user-game-authorizations/authorizationId',
    sends: { game_id: 'g', data: {} },
    gives: 'data',
  },
  finishUserGameAuthorization: {
    args: ['authorizationId'],
    asks: 'POST /user-game-authorizations/authorizationId/finish',
  },
  gameConnectScanCode: {
    args: ['code'],
    asks: 'POST /login-codes/scan',
    sends: { code: 'code' },
    gives: 'gameConnect',
  },
  gameConnectConfirmPhone: [
    {
      args: ['loginCodeId'],
      asks: 'POST /login-codes/loginCodeId/confirm-phone',
      reply: { loginCodeStatus: 'confirmed', id: 1 },
      gives: { loginCodeStatus: 'confirmed' },
    },
    { args: ['loginCodeId'], asks: 'POST /login-codes/loginCodeId/confirm-phone', reply: null },
  ],
  gameConnectDenyPhone: { args: ['loginCodeId'], asks: 'POST /login-codes/loginCodeId/deny-phone' },
}
