import { randomInt } from 'node:crypto'
import { pictureUrl } from '../pictures/picture-url'
import { addBadge } from './badges'
import { groupOf, standingOf, structuresOf, timesOf } from './contest/standings'
import { type RewardSeed, type RewardUse, rewardSeeds } from './event-reward-seeds'
import { events, type StoredEvent } from './events'
import { forgetKeys } from './forget'
import { notify } from './notifications'
import { personNamed } from './people'
import { onDeletion, stateSlice, type World } from './world'

const MINUTE = 60_000

interface Won extends RewardUse {
  code?: string
  ranOutOfCodes?: boolean
}

/** Rewards won, by "reward person". They are kept, even if others score higher later. */
const won = stateSlice(
  () => new Map<string, Won>(),
  (all, world) => {
    for (const { id, had = {} } of Object.values(rewardSeeds).flat())
      for (const [username, use] of Object.entries(had)) {
        const person = personNamed(world, username)
        if (person) all.set(`${id} ${person.id}`, { ...use })
      }
  },
)
onDeletion(won, forgetKeys)

export const rewardsOf = ({ id }: StoredEvent) => rewardSeeds[id] ?? []
export const wonBy = (world: World, person: string, { id }: RewardSeed) => won(world).get(`${id} ${person}`)

export const claimableUntil = ({ end_timestamp }: StoredEvent, { claimUntil }: RewardSeed) =>
  claimUntil === undefined ? null : end_timestamp + claimUntil * MINUTE

export const isExpired = (event: StoredEvent, reward: RewardSeed) =>
  (claimableUntil(event, reward) ?? Number.POSITIVE_INFINITY) < Date.now()

export const isInGrouping = (world: World, event: StoredEvent, community: string, person: string) =>
  groupOf(world, event, { side: 'community' }, person)?.id === community

/** Places on a leaderboard count when its time is over, everything else at once. */
function hasEarned(world: World, event: StoredEvent, { structures, places, communities }: RewardSeed, person: string) {
  if (communities && !communities.some((one) => isInGrouping(world, event, one, person))) return false
  return structuresOf(event)
    .filter(({ id }) => structures.includes(id))
    .every((structure) => {
      if (structure.type === 'leaderboard' && timesOf(event, structure).end > Date.now()) return false
      const standing = standingOf(world, event, structure, person)
      if (!standing?.hasReachedGoal) return false
      return !places || (standing.place >= places[0] && standing.place <= places[1])
    })
}

/** Hands out rewards won since the last call. Notifies the person unless the event ended before this world began. */
export function updateRewards(world: World, event: StoredEvent, person: string) {
  for (const reward of rewardsOf(event)) {
    if (wonBy(world, person, reward) || !hasEarned(world, event, reward, person)) continue
    if (event.end_timestamp > world.begunAt) giveReward(world, event, reward, person)
    else won(world).set(`${reward.id} ${person}`, { hasShownPopup: true })
  }
}

export function giveReward(world: World, event: StoredEvent, reward: RewardSeed, person: string) {
  won(world).set(`${reward.id} ${person}`, {})
  notify(world, person, null, {
    notification_type: 'event_reward_available',
    title: `You won <b>${reward.name}</b> in <b>${event.name}</b>`,
    category: 'Event',
    icon_img_url: event.img_url,
    data: { object_type: 'event', object_id: event.id, event_id: event.id },
  })
}

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789' // none that look alike
const makeCode = () =>
  Array.from({ length: 3 }, () => Array.from({ length: 4 }, () => LETTERS[randomInt(LETTERS.length)]).join('')).join(
    '-',
  )

/** Claiming twice changes nothing. */
export function claim(world: World, reward: RewardSeed, person: string) {
  const mine = wonBy(world, person, reward)
  if (!mine) return
  const { id, type, name, description, code } = reward
  if (type === 'code' && !mine.code) {
    const taken = [...won(world)].filter(([key, one]) => key.startsWith(`${id} `) && one.code).length
    if (taken < (code?.count ?? Number.POSITIVE_INFINITY)) mine.code = makeCode()
    else mine.ranOutOfCodes = true
  }
  if (type === 'badge' && !mine.hasClaimed)
    addBadge(world, person, {
      id: `${id}-${person}`,
      display_name: name,
      short_description: description,
      description,
      img_url: pictureUrl(world, 'badges', id),
    })
  mine.hasClaimed = true
}

/** With its event; undefined for an unknown id. */
export function findReward(world: World, id: string) {
  for (const [eventId, rewards] of Object.entries(rewardSeeds)) {
    const [event, reward] = [events(world).get(eventId), rewards.find((one) => one.id === id)]
    if (event && reward) return { event, reward }
  }
}
