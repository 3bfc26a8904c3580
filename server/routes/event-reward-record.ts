import type { EventStructureRecord } from 'app/api/records/event-results'
import type { EventRewardRecord } from 'app/api/records/event-rewards'
import { numberWithOrdinalSuffix } from 'app/utils/numbers'
import { pictureUrl } from '../pictures/picture-url'
import type { RewardSeed } from '../world/event-reward-seeds'
import { claimableUntil, isExpired, isInGrouping, rewardsOf, updateRewards, wonBy } from '../world/event-rewards'
import { requirementOptions, type StoredEvent } from '../world/events'
import type { World } from '../world/world'
import { structureRecords } from './event-structure-record'

const MINUTE = 60_000

function groupingRecords(world: World, event: StoredEvent, { communities = [] }: RewardSeed, me: string) {
  const requirement = event.requirements.find(({ type }) => type === 'represent-community')?.id ?? ''
  return (requirementOptions(world).get(requirement) ?? [])
    .filter(({ id }) => communities.includes(id))
    .map(({ id, name, img_url }) => ({
      groupId: id,
      groupName: name,
      groupImgUrl: img_url,
      isUserInGrouping: isInGrouping(world, event, id, me),
    }))
}

/** Only users who have claimed a code see it. */
function codeRecord({ type, code = {} }: RewardSeed, event: StoredEvent, mine: ReturnType<typeof wonBy>) {
  if (type !== 'code') return {}
  const { title, description, isReusable = false, validUntil } = code
  return {
    code: mine?.hasClaimed ? mine.code : null,
    codeTitle: title,
    codeDescription: description,
    codeSingleUse: !isReusable,
    codeExpirationDate: validUntil ? new Date(event.end_timestamp + validUntil * MINUTE).toISOString() : null,
    ranOutOfCodes: mine?.ranOutOfCodes,
  }
}

/** A reward as one person sees it. */
export function rewardRecord(
  world: World,
  event: StoredEvent,
  reward: RewardSeed,
  me: string,
  structures: EventStructureRecord[] = structureRecords(world, event, me, { places: 0 }),
): EventRewardRecord {
  const { id, type, name, description, places, failure = '' } = reward
  const mine = wonBy(world, me, reward)
  const [first, last] = places ?? []
  return {
    id,
    event_id: event.id,
    eventName: event.name,
    event_reward_condition_group_id: reward.structures.join(' '),
    type,
    badge_id: type === 'badge' ? `${id}-${me}` : null,
    display_name: name,
    description,
    img_url: pictureUrl(world, 'badges', id),
    rewardTierText:
      first && last ? `${[...new Set([first, last])].map(numberWithOrdinalSuffix).join(' – ')} Place` : null,
    reward_tier_high: first,
    reward_tier_low: last,
    hasEarned: mine !== undefined,
    hasViewed: mine?.hasViewed ?? false,
    hasClaimed: mine?.hasClaimed ?? false,
    hasShownPopup: mine?.hasShownPopup ?? false,
    manual_claimable_until: claimableUntil(event, reward),
    structures: structures.filter((one) => reward.structures.includes(one.id)),
    requiredEventGroupings: groupingRecords(world, event, reward, me),
    fulfillmentError: Boolean(mine?.hasClaimed && failure),
    fulfillment_error_message: failure,
    ...codeRecord(reward, event, mine),
  }
}

/** All rewards of an event, with what the person has just won. */
export function rewardRecords(world: World, event: StoredEvent, me: string, structures?: EventStructureRecord[]) {
  updateRewards(world, event, me)
  return rewardsOf(event).map((reward) => rewardRecord(world, event, reward, me, structures))
}

/** The person has won something that they haven't claimed yet, or a code that they haven't read. */
export const awaitsClaim = (world: World, event: StoredEvent, me: string) =>
  rewardsOf(event).some((reward) => {
    const mine = wonBy(world, me, reward)
    if (!mine || isExpired(event, reward)) return false
    return !mine.hasClaimed || (reward.type === 'code' && !mine.hasViewed)
  })
