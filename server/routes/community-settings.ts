import { LONGEST } from 'app/api/records/limits'
import { logActivity } from '../world/community-log'
import { communityFor } from './communities'
import { createRouter, refuse } from './create-router'
import { keepUpload } from './keep-upload'
import { file, flag, optional, readBody, text, textUpTo } from './read-body'

/** Appearance, links and ownership of a community, and whether it is active. */
export const communitySettings = createRouter()
  /** What is left out stays as it is. An empty link is removed. */
  .post('/communities/:id', async (c) => {
    const { world } = c.var
    const community = communityFor(c, 'manage_community')
    const { image, bannerImage, name, description, bio, is_private, store_url, website_url } = await readBody(c, {
      image: optional(file),
      bannerImage: optional(file),
      name: optional(textUpTo(LONGEST.communityName)),
      description: optional(text),
      bio: optional(textUpTo(LONGEST.communityBio)),
      is_private: optional(flag),
      store_url: optional(text),
      website_url: optional(text),
    })
    const changes = {
      name: name?.trim(),
      description: description?.trim(),
      bio: bio?.trim(),
      store: store_url?.trim(),
      website: website_url?.trim(),
      isPrivate: is_private,
    }
    if (changes.name === '') throw refuse(400, 'BadRequest')
    const emblem = image && (await keepUpload(world, image)).url
    const banner = bannerImage && (await keepUpload(world, bannerImage)).url
    const given = Object.entries({ ...changes, emblem, banner }).filter(([, value]) => value !== undefined)
    Object.assign(community, Object.fromEntries(given))
    return c.json({})
  })
  .post('/communities/:id/deactivate', (c) => {
    communityFor(c, 'deactivate_community').isDeactivated = true
    return c.json({})
  })
  /** Only an admin can become the owner. The former owner becomes an admin. */
  .post('/communities/:id/transfer-ownership/:userId', (c) => {
    const community = communityFor(c, 'transfer_ownership')
    const { world, me } = c.var
    const heir = c.req.param('userId')
    if (heir === me.id) return c.json({})
    if (community.members.get(heir) !== 'admin') throw refuse(403, 'NotAuthorized')
    community.members.set(me.id, 'admin').set(heir, 'owner')
    const change = { community_id: community.id, activity_type: 'role-change', staff_user_id: me.id } as const
    logActivity(world, { ...change, user_id: heir, from_role: 'admin', to_role: 'owner' })
    logActivity(world, { ...change, user_id: me.id, from_role: 'owner', to_role: 'admin' })
    return c.json({})
  })
  .post('/communities/:id/reactivate', (c) => {
    communityFor(c, 'deactivate_community').isDeactivated = false
    return c.json({})
  })
