import { loginCodes } from '../../../world/game-login-codes'
import { type Search, searches, startSearch } from '../../../world/looking-for-group/searches'
import { addMatch } from '../../../world/matches/matches'
import { connectGame } from '../../../world/user-games'
import type { World } from '../../../world/world'
import { authorizations } from '../../game-accounts'
import { signedIn } from '../right'

const GAME = 'valorant-id'

export function addGames(world: World) {
  for (const [id, game_id] of Object.entries({
    match: GAME,
    'lol-match': 'league-of-legends-id',
    round: 'pga-tour-2k23-id',
  }))
    addMatch(world, { id, game_id, people: ['hermit', 'owner'] })
  for (const id of [...signedIn, 'hermit']) connectGame(world, id, { id: GAME, platform_id: 'pc', gamer_tag: id })
  connectGame(world, 'hermit', { id: 'rocket-league-id', platform_id: 'pc', gamer_tag: 'hermit' })

  for (const status of ['accept-pending', 'pending-role'] as const) {
    const [search] = startSearch(world, ['owner'], GAME, { matchTypes: ['any'] }).searches as [Search]
    searches(world).delete(search.id)
    searches(world).set(status, Object.assign(search, { id: status, status }))
  }

  const account = { login_code_id: 'login-code', game_id: GAME }
  loginCodes(world).set('new', { account: { ...account, login_code_id: 'new' }, state: 'new' })
  loginCodes(world).set('scanned', { account, state: 'scanned', person: 'owner' })
  authorizations(world).set('authorization', {
    id: 'authorization',
    user_id: 'owner',
    platform_id: 'pc',
    game_id: GAME,
    external_platform_id: '',
    gamer_tag: 'Me',
    data: {},
    claim_code: '',
  })
}
