import { LONGEST } from 'app/api/records/limits'
import type { UserProfileRecord } from 'app/api/records/people'
import { blockedBy } from '../world/blocks'
import { mutedBy } from '../world/mutes'
import { people } from '../world/people'
import { isPrivate } from '../world/privacy'
import { changeProfile, profileOf } from '../world/profiles'
import { createRouter, found, refuse } from './create-router'
import { optional, readBody, text, textUpTo } from './read-body'

export const profiles = createRouter()
  .get('/user-profile/:id', (c) => {
    const { world, me } = c.var
    const { id, username, profilePicUrl, verified } = found(people(world).get(c.req.param('id')))
    if (blockedBy(world, id).has(me.id)) throw refuse(404, 'NotFound')
    return c.json<UserProfileRecord>({
      user_id: id,
      username,
      profilePicUrl: profilePicUrl ?? null,
      ...profileOf(world, id),
      private: isPrivate(world, id),
      userVerified: Number(verified),
      userSettings: {
        blocked: blockedBy(world, me.id).has(id),
        muted: mutedBy(world, me).user?.includes(id) ?? false,
      },
    })
  })
  .post('/user-profile', async (c) => {
    const { about_text, store_url } = await readBody(c, {
      about_text: optional(textUpTo(LONGEST.bio)),
      store_url: optional(text),
    })
    changeProfile(c.var.world, c.var.me.id, {
      ...(about_text !== undefined && { about_text }),
      ...(store_url !== undefined && { store_url: store_url || null }),
    })
    return c.json({})
  })
