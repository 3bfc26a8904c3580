import { shapeOfPost } from '../pictures/draw-picture'
import { pictureUrl } from '../pictures/picture-url'
import { applauseFor } from './applause'
import { communities } from './communities'
import { events } from './events'
import { findMentions } from './find-mentions'
import { groupSeeds } from './group-seeds'
import { listedPeople, people } from './people'
import { type PostSeed, postSeeds } from './post-texts'
import type { Post } from './posts'
import { videoFields } from './videos'
import type { World } from './world'

const MINUTE = 60_000

/** Each post is older than the one before; the last ones are days old. */
const ageOf = (at: number) => (6 + at * 9 + at * at * 3.5) * MINUTE

export function addSeedPosts(all: Map<string, Post>, world: World) {
  for (const [at, seed] of postSeeds.entries()) addSeedPost(all, world, at, seed)
  for (const { id: group_id, posts = [] } of groupSeeds)
    for (const [at, seed] of posts.entries()) {
      const post = toPost(world, `${group_id}-post-${at + 1}`, Date.now() - ageOf(at * 3), seed)
      all.set(post.id, { ...post, group_id })
    }
}

/** Many more posts of the same kinds, for a long feed. */
export function repeatSeedPosts(all: Map<string, Post>, world: World, count: number) {
  for (let at = postSeeds.length; at < postSeeds.length + count; at++)
    addSeedPost(all, world, at, postSeeds[at % postSeeds.length] as PostSeed)
}

function addSeedPost(all: Map<string, Post>, world: World, at: number, seed: PostSeed) {
  const post = toPost(world, `post-${at + 1}`, Date.now() - ageOf(at), seed)
  all.set(post.id, post)
  applaud(world, post.id, at)
}

function toPost(world: World, id: string, created_at: number, seed: PostSeed): Post {
  const [by, text, { picture, video, event, community, isByCommunity = false, isQuiet, withFriends = [], waitsFor }] =
    seed
  const [width_original, height_original] = picture ? shapeOfPost(picture) : [null, null]
  const shared = events(world).get(`event-${event}`)
  const club = communities(world).get(community ?? '')
  const tagged = communities(world).get(community ?? waitsFor ?? '')
  return {
    id,
    user_id: `user-${by.toLowerCase()}`,
    type: event ? 'event-share' : picture ? 'image' : 'text',
    text: text || null,
    text_entities: findMentions(world, text),
    media_url: picture ? pictureUrl(world, 'posts', picture) : null,
    width_original,
    height_original,
    commenting_disabled: Number(isQuiet ?? false),
    is_public: 1,
    archived: 0,
    created_at,
    updated_at: created_at,
    isByCommunity,
    community_id: isByCommunity ? (club?.id ?? null) : null,
    tags: {
      users: withFriends.flatMap((username) => {
        const person = people(world).get(`user-${username.toLowerCase()}`)
        return person
          ? { id: person.id, name: person.username, img_url: person.profilePicUrl ?? '', approvalSate: 'approved' }
          : []
      }),
      communities: tagged
        ? [
            {
              id: tagged.id,
              name: tagged.name,
              img_url: pictureUrl(world, 'emblems', tagged.id),
              approvalSate: club ? 'approved' : 'pending',
            },
          ]
        : [],
      games: [],
      events: [],
    },
    ...(video && videoFields(world, video)),
    eventShare: shared ?? null,
  }
}

/** Some posts are popular, some are new to everybody. */
function applaud(world: World, id: string, at: number) {
  const given = applauseFor(world, 'user-media', id)
  const everybody = listedPeople(world).filter(({ username }) => username !== 'ana')
  for (let fan = 0; fan < (at * 7) % 23; fan++) {
    const person = everybody[(at * 5 + fan * 3) % everybody.length]
    if (person) given.set(person, 1 + ((at + fan) % 4) * (at % 9 === 4 ? 90 : 1))
  }
}
