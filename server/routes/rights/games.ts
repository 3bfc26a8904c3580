import { friends, type Right, signedIn } from './right'

const account = { game_id: 'valorant-id', platform_id: 'riot-platform-id', gamer_tag: 'Me' }
const encode = (name: string) => Buffer.from(name).toString('base64url')

/** The games of each person, and the accounts that they prove to be theirs. */
export const games: Right[] = [
  ['GET /games', signedIn],
  ['GET /platforms', signedIn],
  ['GET /games/valorant-id/platforms', signedIn],
  ['GET /games/valorant-id/default-communities', signedIn],
  ['GET /games/valorant-id/default-joins', signedIn],
  ['GET /user-games', signedIn],
  ['POST /user-games', signedIn, [{ game_id: 'valorant-id', platforms: [{ platform: 'pc', gamer_tag: 'Me' }] }]],
  ['GET /user-games/hermit/mutual', friends, 'valorant-id'],
  ['DELETE /user-platform-game?game_id=valorant-id', signedIn],
  ['GET /game-preferences/valorant-id', signedIn],
  ['POST /game-preferences/valorant-id', signedIn, { matchTypes: { competitive: { value: true } } }],

  ['GET /user/hermit/stats/val/match-history', friends],
  ['GET /user/hermit/stats/val/match-history-summary', friends],
  ['GET /user/hermit/stats/val/match-scoreboard/match', friends],
  ['GET /user/hermit/stats/val/match-timeline/match', friends],
  ['GET /user/hermit/stats/lol/match-history', friends],
  ['GET /user/hermit/stats/lol/match-scoreboard/lol-match', friends],
  ['GET /user/hermit/stats/pga2k23/round-history', friends],
  ['GET /user/hermit/stats/pga2k23/round-details/round', friends],

  ['GET /user/hermit/stats', friends, 'valorant-id'],
  ['GET /user/hermit/stats-ui', friends, 'Rocket League'],
  ['GET /server-driven-ui/valorant-id/hermit/match-history-highlights', friends],
  ['GET /server-driven-ui/valorant-id/hermit/match-history', friends],
  ['GET /server-driven-ui/games/valorant-id/hermit/match-details/match', friends],
  ['GET /server-driven-ui/games/valorant-id/hermit/match-details-post/match', friends],
  ['GET /server-driven-ui/testing', signedIn],

  ['GET /user-game-verifications', signedIn],
  ['POST /user-game-verifications', signedIn, account],
  ['DELETE /user-game-verifications?game_id=valorant-id', signedIn],
  ['POST /verify-game/valorant-id', signedIn, { name: 'Me' }],
  ['POST /riot/verify-game/valorant-id', signedIn, { token: encode('Larkspur#EUW') }],
  ['POST /riot/verify-game/valorant-id', [], { token: encode('Mothwing#NA1') }],
  ['POST /login-codes/scan', signedIn, { code: 'new' }],
  ['POST /login-codes/login-code/confirm-phone', ['owner']],
  ['POST /login-codes/login-code/deny-phone', ['owner']],
  ['POST /user-game-authorizations/claim', signedIn, { claim_code: encode('Larkspur') }],
  ['PATCH /user-game-authorizations/authorization', ['owner'], { game_id: 'valorant-id', data: { a: 'b' } }],
  ['POST /user-game-authorizations/authorization/finish', ['owner']],
]
