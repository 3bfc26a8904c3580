import { getVoiceMembers, voicePass } from '../live/voice'
import { people } from '../world/people'
import { createRouter, sessionOf } from './create-router'
import { conversationInPath } from './direct-messages'

export const voice = createRouter()
  .get('/dm-contexts/:id/join-voice-token', (c) => {
    const { id } = conversationInPath(c)
    return c.json({ token: voicePass(c.var.world, id, sessionOf(c)), channelName: id })
  })

  .get('/dm-contexts/:id/voice-users', (c) => {
    const { world } = c.var
    const { id } = conversationInPath(c)
    return c.json(
      getVoiceMembers(world, id).flatMap((userId) => {
        const person = people(world).get(userId)
        if (!person) return []
        const { username, profilePicUrl, verified } = person
        return [{ user_id: userId, username, profilePicUrl, verified: Number(verified) }]
      }),
    )
  })

  /** Ignores the number: in browsers, the voice service identifies users by account. */
  .post('/user-agora-uids', (c) => c.json({}))
