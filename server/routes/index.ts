import { hasAccess } from '../world/app-access'
import { sessionUser } from '../world/sessions'
import { account } from './account'
import { activities } from './activities'
import { admin } from './admin'
import { ageChecks } from './age-checks'
import { appAccess } from './app-access'
import { appServices, appVersion } from './app-services'
import { applause } from './applause'
import { badges } from './badges'
import { blocks } from './blocks'
import { comments } from './comments'
import { communities } from './communities'
import { communityButtons } from './community-buttons'
import { communityEvents } from './community-events'
import { communityMembership } from './community-membership'
import { communityPeople } from './community-people'
import { communityReview } from './community-review'
import { communityRoles } from './community-roles'
import { communityRules } from './community-rules'
import { communitySettings } from './community-settings'
import { communitySpotlight } from './community-spotlight'
import { createRouter, refuse, sessionOf } from './create-router'
import { directMessages } from './direct-messages'
import { eventEntry } from './event-entry'
import { eventResults } from './event-results'
import { eventRewards } from './event-rewards'
import { eventTeams } from './event-teams'
import { events } from './events'
import { externalAccounts } from './external-accounts'
import { friends } from './friends'
import { gameAccounts } from './game-accounts'
import { games } from './games'
import { groupPage } from './group-page'
import { groupRoles } from './group-roles'
import { groups } from './groups'
import { homeFeed } from './home-feed'
import { lobbies } from './lobbies'
import { lobbyRequests } from './lobby-requests'
import { lookingForGroup } from './looking-for-group'
import { matchStats } from './match-stats'
import { mutes } from './mutes'
import { notifications } from './notifications'
import { postWriting } from './post-writing'
import { posts } from './posts'
import { profiles } from './profiles'
import { recommendations } from './recommendations'
import { reports } from './reports'
import { search } from './search'
import { searchHistory } from './search-history'
import { serverDrivenUI } from './server-driven-ui'
import { settings } from './settings'
import { shareLinks } from './share-links'
import { signIn } from './sign-in'
import { voice } from './voice'

const forEverybody = [appVersion, signIn]

/** Also for those whose name is reserved, until they are let in. */
const forAccounts = [account, appAccess, externalAccounts]

/** Add a new family of endpoints as a file beside this one, and here. */
const forMembers = [
  activities,
  admin,
  ageChecks,
  applause,
  appServices,
  badges,
  blocks,
  comments,
  communities,
  communityButtons,
  communityEvents,
  communityMembership,
  communityPeople,
  communityReview,
  communityRoles,
  communityRules,
  communitySettings,
  communitySpotlight,
  directMessages,
  eventEntry,
  eventResults,
  eventRewards,
  events,
  eventTeams,
  friends,
  gameAccounts,
  games,
  groupPage,
  groupRoles,
  groups,
  homeFeed,
  lobbies,
  lobbyRequests,
  lookingForGroup,
  matchStats,
  mutes,
  notifications,
  posts,
  postWriting,
  profiles,
  recommendations,
  reports,
  search,
  searchHistory,
  serverDrivenUI,
  settings,
  shareLinks,
  voice,
]

/** All endpoints of the app's own server. */
export const routes = createRouter()

for (const one of forEverybody) routes.route('/', one)

routes.use(async (c, next) => {
  const me = sessionUser(c.var.world, sessionOf(c))
  if (!me) throw refuse(401, 'NotAuthorized', 'Nobody is signed in with this token.')
  c.set('me', me)
  await next()
})

for (const one of forAccounts) routes.route('/', one)

routes.use((c, next) => {
  if (!hasAccess(c.var.world, c.var.me.id)) throw refuse(403, 'NotAuthorized', 'This name is reserved.')
  return next()
})

for (const one of forMembers) routes.route('/', one)

routes.all('*', (c) => {
  throw refuse(
    501,
    'UnknownEndpoint',
    `The local server has no ${c.req.method} ${c.req.path}: add it to server/routes.`,
  )
})
