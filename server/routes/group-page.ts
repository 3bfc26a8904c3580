import type { GroupGameRecord, GroupInfoRecord } from 'app/api/records/groups'
import { isBlockedWithAny } from '../world/blocks'
import { communitiesOf } from '../world/communities'
import { friendsOf } from '../world/friendships'
import { games } from '../world/games'
import { invitesTo } from '../world/group-invites'
import { chatOf, type Group } from '../world/groups'
import { lobbies } from '../world/lobbies'
import { playSessionsOf } from '../world/play-sessions'
import { postsFor } from '../world/posts'
import { maySee } from '../world/privacy'
import { gamesPlayedBy } from '../world/user-games'
import type { World } from '../world/world'
import { communityRecord } from './community-record'
import { createRouter, pageOf } from './create-router'
import { conversationInPath } from './direct-messages'
import { groupInPath, groupMembers } from './groups'
import { lobbyRecord } from './lobby-record'
import { playSessionRecord } from './play-session-record'
import { postRecord } from './post-record'

const SUGGESTED = 12

const postsOf = (world: World, { id }: Group, viewer: string) =>
  postsFor(world, viewer, ({ group_id }) => group_id === id)

/** Each game with the people who play it and whose profile the viewer may see. */
const gamesOf = (world: World, members: Iterable<string>, viewer: string) => {
  const open = [...members].filter((id) => maySee(world, viewer, id, 'profile'))
  return games(world).map((game) => ({
    game,
    userIds: open.filter((id) => gamesPlayedBy(world, id).some((row) => row.id === game.id)),
  }))
}

export const groupPage = createRouter()
  .get('/groups/:id/info', (c) => {
    const group = groupInPath(c)
    const { world, me } = c.var
    return c.json<GroupInfoRecord>({
      membersCount: group.members.size,
      sessionsCount: playSessionsOf(world, group.id).length,
      postsCount: postsOf(world, group, me.id).length,
    })
  })
  .get('/groups/:id/members', (c) => c.json(groupMembers(c.var.world, groupInPath(c).members.keys())))
  .get('/groups/:id/suggested-members', (c) => {
    const { world, me } = c.var
    const group = groupInPath(c)
    const known = [...group.members.keys(), ...group.banned.keys(), ...invitesTo(world, group).map(({ to }) => to)]
    const others = friendsOf(world, me.id).filter(({ id }) => !known.includes(id))
    return c.json(
      groupMembers(
        world,
        others.slice(0, SUGGESTED).map(({ id }) => id),
      ),
    )
  })
  .get('/groups/:id/games', (c) => {
    const { members } = groupInPath(c)
    const played = gamesOf(c.var.world, members.keys(), c.var.me.id).filter(({ userIds }) => userIds.length)
    return c.json(
      played
        .sort((one, other) => other.userIds.length - one.userIds.length)
        .map(({ game: { id: game_id, name, img_src }, userIds }): GroupGameRecord => {
          return { game_id, name, img_src: img_src ?? '', userIds }
        }),
    )
  })
  .get('/groups/:id/lobbies', (c) => {
    const { world, me } = c.var
    const { members: inGroup } = groupInPath(c)
    const theirs = [...lobbies(world).values()].filter(
      ({ members }) =>
        !members.has(me.id) && [...members].some((id) => inGroup.has(id)) && !isBlockedWithAny(world, me.id, members),
    )
    return c.json(theirs.map((lobby) => lobbyRecord(world, lobby)))
  })
  .get('/groups/:id/dm-context', (c) => c.json({ id: chatOf(c.var.world, groupInPath(c)).id }))
  .get('/groups/:id/activity-feed', (c) => {
    const { world, me } = c.var
    const { items, pagination } = pageOf(c, postsOf(world, groupInPath(c), me.id))
    return c.json({ feed: items.map((post) => postRecord(world, post, me)), pagination })
  })
  .get('/groups/:id/play-sessions', (c) => {
    const { world } = c.var
    return c.json(playSessionsOf(world, groupInPath(c).id).map((session) => playSessionRecord(world, session)))
  })

  .get('/dm-contexts/:id/mutual-communities', (c) => {
    const { world, me } = c.var
    const others = [...conversationInPath(c).members].filter((id) => id !== me.id)
    const shared = communitiesOf(world, me.id).filter(({ members }) => others.some((id) => members.has(id)))
    return c.json(shared.map((community) => communityRecord(world, community, me)))
  })
  .get('/dm-contexts/:id/mutual-games', (c) => {
    const { world, me } = c.var
    const played = gamesOf(world, conversationInPath(c).members, me.id)
    return c.json(played.filter(({ userIds }) => userIds.length > 1).map(({ game }) => game))
  })
