import type { HomeFeedRecord } from 'app/api/records/home-feed'
import { areFriends } from '../world/friendships'
import { lobbies } from '../world/lobbies'
import { createRouter } from './create-router'
import { lobbyRecord } from './lobby-record'

export const homeFeed = createRouter().get('/home-feed', (c) => {
  const { world, me } = c.var
  const withFriends = [...lobbies(world).values()].filter(
    ({ members }) => !members.has(me.id) && [...members].some((member) => areFriends(world, me.id, member)),
  )
  return c.json<HomeFeedRecord>({ friendActivity: withFriends.map((lobby) => lobbyRecord(world, lobby)) })
})
