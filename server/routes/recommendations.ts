import type { Page } from 'app/api/records/common'
import type { RecommendedCommunityRecord, RecommendedUserRecord } from 'app/api/records/discover'
import type { UserMediaRecord } from 'app/api/records/posts'
import { badgesOf } from '../world/badges'
import { bannerOf, emblemOf } from '../world/communities'
import { eventsFor, hasEnded } from '../world/events'
import { followsOf } from '../world/follows'
import { people } from '../world/people'
import { postsFor } from '../world/posts'
import { mutualFriends } from '../world/privacy'
import { profileOf } from '../world/profiles'
import { hide, recommendedCommunities, recommendedPeople, recommendedPosts } from '../world/recommendations'
import { createRouter, found, pageOf } from './create-router'
import { postRecord } from './post-record'

/** On a card; the others are on the community's page. */
const EVENTS = 2
const BADGES = 4

export const recommendations = createRouter()
  .get('/discover-recommended/users', (c) => {
    const { world, me } = c.var
    const follows = new Set(followsOf(world, me.id).map(({ to_user_id }) => to_user_id))
    return c.json(
      recommendedPeople(world, me.id).map(({ person, isOpen, score }): RecommendedUserRecord => {
        const { id, username, profilePicUrl, verified } = person
        const badges = isOpen ? badgesOf(world, id).filter(({ order_index }) => order_index !== null) : []
        return {
          user_id: id,
          score,
          username,
          img_url: profilePicUrl,
          verified: Boolean(verified),
          bio: profileOf(world, id).about_text,
          badgeImgUrls: badges.slice(0, BADGES).map(({ img_url }) => img_url),
          canAdd: true,
          canFollow: !follows.has(id),
          mutualFriendCount: mutualFriends(world, me.id, id).length,
        }
      }),
    )
  })
  .post('/user-hidden-recommended-user/hide/:id', (c) => {
    const { world, me } = c.var
    hide(world, me.id, found(people(world).get(c.req.param('id'))).id)
    return c.json({})
  })

  .get('/discover-recommended/communities', (c) => {
    const { world, me } = c.var
    return c.json(
      recommendedCommunities(world, me.id).map(({ community, score }): RecommendedCommunityRecord => {
        const { id, name, description, bio, members } = community
        const events = eventsFor(world, me.id, (event) => event.community_id === id && !hasEnded(event))
        return {
          community_id: id,
          name,
          description,
          bio,
          score,
          img_url: emblemOf(world, community),
          banner_img_url: bannerOf(world, community),
          membersCount: members.size,
          eventsCount: events.length,
          postsCount: postsFor(world, me.id, ({ community_id }) => community_id === id).length,
          events: events.slice(0, EVENTS).map((event) => ({
            event_id: event.id,
            name: event.name,
            start_timestamp: event.start_timestamp,
            end_timestamp: event.end_timestamp,
          })),
          showMoreEvents: events.length > EVENTS,
        }
      }),
    )
  })

  .get('/discover-recommended/posts', (c) => {
    const { world, me } = c.var
    const { items, pagination } = pageOf(c, recommendedPosts(world, me.id))
    return c.json<Page<UserMediaRecord>>({ content: items.map((post) => postRecord(world, post, me)), pagination })
  })
