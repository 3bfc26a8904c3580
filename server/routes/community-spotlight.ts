import type { SpotlightGroupsRecord, SpotlightUserRecord } from 'app/api/records/community-settings'
import { LONGEST } from 'app/api/records/limits'
import type { Community } from '../world/communities'
import { people } from '../world/people'
import type { World } from '../world/world'
import { communityFor } from './communities'
import { createRouter, found, refuse } from './create-router'
import { dictionaryOf, flag, listOf, number, readBody, record, text, textUpTo } from './read-body'

const placement = record({
  user_id: text,
  spotlight_group: text,
  order_index: number,
  title: textUpTo(LONGEST.spotlightTitle),
})

const groupsOf = ({ spotlight = {}, hiddenGroups = [], showsMembers = false }: Community): SpotlightGroupsRecord => ({
  spotlightGroups: Object.fromEntries(
    Object.keys(spotlight).map((key) => [key, { title: key, visible: !hiddenGroups.includes(key) }]),
  ),
  allMembersVisible: showsMembers,
})

const placementsOf = (world: World, { spotlight = {} }: Community) =>
  Object.entries(spotlight).flatMap(([spotlight_group, members]) =>
    members.flatMap(([user_id, title], order_index): SpotlightUserRecord[] => {
      const person = people(world).get(user_id)
      if (!person) return []
      const id = `${spotlight_group}:${user_id}`
      return [{ id, user_id, title, spotlight_group, order_index, user: { username: person.username } }]
    }),
  )

/** A community's featured members, in groups. */
export const communitySpotlight = createRouter()
  .get('/communities/:id/settings/spotlight-groups', (c) => c.json(groupsOf(communityFor(c, 'manage_community'))))
  .patch('/communities/:id/settings/spotlight-groups', async (c) => {
    const community = communityFor(c, 'manage_community')
    const { settings } = await readBody(c, {
      settings: record({ spotlightGroups: dictionaryOf(record({ visible: flag })), allMembersVisible: flag }),
    })
    community.hiddenGroups = Object.keys(community.spotlight ?? {}).filter(
      (key) => settings.spotlightGroups[key]?.visible === false,
    )
    community.showsMembers = settings.allMembersVisible
    return c.json(groupsOf(community))
  })

  .get('/communities/:id/spotlight-users/manage', (c) =>
    c.json(placementsOf(c.var.world, communityFor(c, 'manage_community'))),
  )
  /** Adds members at the end of their group, or changes their titles. If several are sent, it also sorts them. */
  .post('/communities/:id/spotlight-users', async (c) => {
    const community = communityFor(c, 'manage_community')
    const { spotlightUsers } = await readBody(c, { spotlightUsers: listOf(placement) })
    const groups = new Map(Object.entries(community.spotlight ?? {}))
    for (const { user_id, spotlight_group, title } of spotlightUsers) {
      const members = found(groups.get(spotlight_group))
      if (!community.members.has(user_id)) throw refuse(403, 'NotAuthorized')
      const known = members.find(([id]) => id === user_id)
      if (known) known[1] = title
      else members.push([user_id, title])
    }
    if (spotlightUsers.length > 1)
      for (const [key, members] of groups) {
        const order = spotlightUsers.filter((one) => one.spotlight_group === key)
        const placeOf = (id: string) => order.find(({ user_id }) => user_id === id)?.order_index ?? members.length
        members.sort(([one], [other]) => placeOf(one) - placeOf(other))
      }
    return c.json(placementsOf(c.var.world, community))
  })
  .delete('/communities/:id/spotlight-users/:placementId', (c) => {
    const community = communityFor(c, 'manage_community')
    const { user_id, spotlight_group } = found(
      placementsOf(c.var.world, community).find(({ id }) => id === c.req.param('placementId')),
    )
    const members = community.spotlight?.[spotlight_group]
    members?.splice(
      members.findIndex(([id]) => id === user_id),
      1,
    )
    return c.json({})
  })
