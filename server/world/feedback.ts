import { forgetKeys } from './forget'
import { onDeletion, part, type World } from './world'

const MINUTE = 60_000

/** The last one of each person. */
const received = part(() => new Map<string, { text: string; at: number }>())
onDeletion(received, forgetKeys)

/** What people think of the app. The same text within a minute is one that the app has sent again for want of an answer. */
export function receiveFeedback(world: World, { id, username }: { id: string; username: string }, text: string) {
  const last = received(world).get(id)
  received(world).set(id, { text, at: Date.now() })
  if (last?.text !== text || Date.now() - last.at > MINUTE) world.log(`Feedback of ${username}: ${text}`)
}
