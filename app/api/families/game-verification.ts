import type {
  GameAuthorizationRecord,
  GameConnectRecord,
  GameVerificationDraft,
  GameVerificationRecord,
} from 'app/api/records/games'
import type { Http } from '../http'
import { path } from '../path'

const readVerification = (verification: GameVerificationRecord) => ({
  ...verification,
  game: verification.game_id,
  platform: verification.platform_id,
  gamerTag: verification.gamer_tag,
  additonalAnswers: verification.additional_answers,
})

const readOutcome = ({ status, message }: { status?: string; message?: string }) => ({ status, message })
const readAuthorization = (data: GameAuthorizationRecord) => ({ data })

/** The ways to prove the ownership of a game account. */
export const gameVerification = ({ get, post, patch, remove }: Http) => ({
  getGameVerifications: () =>
    get(
      '/user-game-verifications',
      (verifications: GameVerificationRecord[]) => ({ gameVerifications: verifications.map(readVerification) }),
      { expects: 'list' },
    ),
  /** For games with questions of their own, sends only the answers. */
  saveGameVerification: ({ game, platform, gamerTag, additonalAnswers }: GameVerificationDraft) =>
    game.statsAuthUserFields?.length
      ? post(path`/verify-game/${game.id}`, additonalAnswers, readOutcome)
      : post(
          '/user-game-verifications',
          {
            game_id: game.id,
            platform_id: platform?.id,
            gamer_tag: gamerTag,
            additional_answers: additonalAnswers,
          },
          readOutcome,
        ),
  removeUserGameVerifications: (gameId: string) => remove(path`/user-game-verifications?game_id=${gameId}`),

  verifyRiotGame: (token: string, gameId: string) => post(path`/riot/verify-game/${gameId}`, { token }),
  saveSteamId: (steamId: string) => post('/steam/id', { steamId }),

  claimUserGameAuthorization: (claimCode: string) =>
    post('/user-game-authorizations/claim', { claim_code: claimCode }, readAuthorization),
  patchUserGameAuthorization: ({ id, ...authorization }: Partial<GameAuthorizationRecord> & { id: string }) =>
    patch(path`/user-game-authorizations/${id}`, authorization, readAuthorization),
  finishUserGameAuthorization: (authorizationId: string) =>
    post(path`/user-game-authorizations/${authorizationId}/finish`),

  gameConnectScanCode: (code: string) =>
    post('/login-codes/scan', { code }, (gameConnect: GameConnectRecord) => ({ gameConnect })),
  gameConnectConfirmPhone: (loginCodeId: string) =>
    post(
      path`/login-codes/${loginCodeId}/confirm-phone`,
      undefined,
      ({ loginCodeStatus }: { loginCodeStatus?: string }) => ({ loginCodeStatus }),
    ),
  gameConnectDenyPhone: (loginCodeId: string) => post(path`/login-codes/${loginCodeId}/deny-phone`),
})
