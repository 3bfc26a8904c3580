import { getVoiceMembers, voicePass } from '../live/voice'
import { conversations } from '../world/conversations'
import { people } from '../world/people'
import type { World } from '../world/world'
import { createRouter, found, refuse } from './create-router'

/** Only members may see or join the channel. */
function checkMember(world: World, conversation: string, person: string) {
  if (!found(conversations(world).get(conversation)).members.has(person)) throw refuse(403, 'NotAllowed')
}

export const voice = createRouter()
  .get('/dm-contexts/:id/join-voice-token', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    checkMember(world, id, me.id)
    return c.json({ token: voicePass(world, id, me.id), channelName: id })
  })

  .get('/dm-contexts/:id/voice-users', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    checkMember(world, id, me.id)
    return c.json(
      getVoiceMembers(world, id).flatMap((userId) => {
        const person = people(world).get(userId)
        if (!person) return []
        const { username, profilePicUrl, verified } = person
        return [{ user_id: userId, username, profilePicUrl, verified: Number(verified) }]
      }),
    )
  })

  /** In browsers the voice service uses accounts, not numbers. */
  .post('/user-agora-uids', (c) => c.json({}))
