import { waiting } from '../../../world/app-access'
import { addBadge } from '../../../world/badges'
import { setBlocked } from '../../../world/blocks'
import { follow } from '../../../world/follows'
import { friendRequests } from '../../../world/friend-requests'
import { befriend } from '../../../world/friendships'
import { notify } from '../../../world/notifications'
import { addPerson } from '../../../world/people'
import { phoneChecks } from '../../../world/phone-checks'
import { historyOf, remember } from '../../../world/search-history'
import { sessions } from '../../../world/sessions'
import { changeSettings } from '../../../world/settings'
import { World } from '../../../world/world'
import { withAccount } from '../right'
import { addClubs } from './clubs'
import { addEvents } from './events'
import { addGames } from './games'
import { addTalks } from './talks'
import { addWritings } from './writings'

/**
 * A small world with a role for each user of the cast. Ids and tokens are plain words. Whatever isn't visible to
 * everybody contains SECRET.
 */
export function setStage() {
  const world = new World('http://localhost', 'bare')
  for (const [at, id] of [...withAccount, 'hermit', 'other-friend'].entries()) {
    const phone = { phone_country_code: '1', phone_number: `201555030${at}` }
    sessions(world).set(id, addPerson(world, { id, username: id, last_name: 'SECRET', ...phone }))
  }
  waiting(world).add('reserved')
  for (const friend of ['friend', 'hermit', 'other-friend']) befriend(world, 'owner', friend)
  for (const friend of ['hermit', 'blocked']) befriend(world, 'friend', friend)
  setBlocked(world, 'owner', 'blocked', true)
  friendRequests(world).set('request', { id: 'request', from: 'stranger', to: 'owner', createdAt: new Date() })
  notify(world, 'owner', null, { notification_type: 'friend_request', title: 'SECRET', category: 'Request' })
  remember(world, 'owner', 'text', 'SECRET')
  Object.assign(historyOf(world, 'owner')[0] ?? {}, { id: 'past-search' })

  const phone = { phone_country_code: '1', phone_number: '2015550300' }
  phoneChecks(world).set('check', { id: 'check', ...phone })
  const unknown = { phone_country_code: '1', phone_number: '2015550350' }
  phoneChecks(world).set('named-check', { id: 'named-check', username: 'newcomer', ...unknown })

  changeSettings(world, { id: 'hermit' }, 'user-privacy', { 'user-profile-private': true })
  follow(world, 'hermit', 'stranger')
  const badge = { id: 'badge', display_name: 'SECRET', short_description: '', description: '', img_url: '' }
  addBadge(world, 'hermit', badge)

  addClubs(world)
  addWritings(world)
  addTalks(world)
  addEvents(world)
  addGames(world)
  return world
}
