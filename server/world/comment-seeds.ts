import { commentThreads, games, moods, replies } from './comment-texts'
import type { Comment } from './comments'
import { crowdPeople } from './crowd'
import { findMentions } from './find-mentions'
import { posts } from './posts'
import type { World } from './world'

const MINUTE = 60_000
/** Its question has 130 answers and 70 replies. */
const BUSY_POST = 'post-33'

export function addSeedComments(all: Map<string, Comment>, world: World) {
  /** Writes one comment after another, beginning at the post's time. */
  const startThread = (post: string, count: number) => {
    const begin = posts(world).get(post)?.created_at ?? Date.now()
    const step = Math.min((Date.now() - begin) / (count + 1), 40 * MINUTE)
    let at = begin
    return (user_id: string, comment: string, parent?: Comment) => {
      at += step
      const written: Comment = {
        id: `comment-${all.size + 1}`,
        object_type: 'user-media',
        object_id: post,
        parent_comment_id: parent?.id ?? null,
        user_id,
        community_id: null,
        comment,
        text_entities: findMentions(world, comment),
        archived: 0,
        created_at: at,
      }
      all.set(written.id, written)
      return written
    }
  }

  for (const [post, thread] of Object.entries(commentThreads)) {
    const write = startThread(post, thread.flat().length)
    for (const [by, text, ...answers] of thread) {
      const comment = write(`user-${by.toLowerCase()}`, text)
      for (const [from, answer] of answers) write(`user-${from.toLowerCase()}`, answer, comment)
    }
  }

  const write = startThread(BUSY_POST, 200)
  const pick = <Item>(items: readonly Item[], at: number) => items[at % items.length] as Item
  for (let at = 0; at < 130; at++) {
    const answer = write(pick(crowdPeople, at * 5).id, `${pick(games, at)} ${pick(moods, at)}`)
    const count = at % 3 ? 0 : at < 78 ? 2 : 1
    for (let reply = 0; reply < count; reply++)
      write(pick(crowdPeople, at * 5 + reply * 7 + 2).id, pick(replies, at + reply), answer)
  }
}
