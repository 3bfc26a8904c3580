import { account } from './families/account'
import { admin } from './families/admin'
import { comments } from './families/comments'
import { communities } from './families/communities'
import { communityRules } from './families/community-rules'
import { communitySettings } from './families/community-settings'
import { directMessages } from './families/direct-messages'
import { discover } from './families/discover'
import { eventLists } from './families/event-lists'
import { eventRewards } from './families/event-rewards'
import { eventTeams } from './families/event-teams'
import { events } from './families/events'
import { friends } from './families/friends'
import { gameVerification } from './families/game-verification'
import { games } from './families/games'
import { groups } from './families/groups'
import { homeFeed } from './families/home-feed'
import { lobbies } from './families/lobbies'
import { lookingForGroup } from './families/looking-for-group'
import { matchStats } from './families/match-stats'
import { metrics } from './families/metrics'
import { moderation } from './families/moderation'
import { notifications } from './families/notifications'
import { posts } from './families/posts'
import { profiles } from './families/profiles'
import { reports } from './families/reports'
import { serverDrivenUI } from './families/server-driven-ui'
import { shareLinks } from './families/share-links'
import { signIn } from './families/sign-in'
import { voice } from './families/voice'
import type { Http } from './http'

/** All endpoints by name. Each family file groups related ones. */
export const createEndpoints = (http: Http) => ({
  ...signIn(http),
  ...account(http),
  ...admin(http),
  ...shareLinks(http),
  ...metrics(http),
  ...profiles(http),
  ...friends(http),
  ...discover(http),
  ...posts(http),
  ...comments(http),
  ...homeFeed(http),
  ...notifications(http),
  ...games(http),
  ...gameVerification(http),
  ...matchStats(http),
  ...lookingForGroup(http),
  ...lobbies(http),
  ...serverDrivenUI(http),
  ...communities(http),
  ...communityRules(http),
  ...communitySettings(http),
  ...moderation(http),
  ...reports(http),
  ...eventLists(http),
  ...events(http),
  ...eventRewards(http),
  ...eventTeams(http),
  ...groups(http),
  ...directMessages(http),
  ...voice(http),
})

export type Endpoints = ReturnType<typeof createEndpoints>
