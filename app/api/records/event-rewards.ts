import type { ServerDate } from './common'
import type { EventStructureRecord } from './event-results'

export interface EventRewardRecord {
  id: string
  event_id: string
  event_reward_condition_group_id?: string | null
  eventName?: string | null
  /** "code", "badge", "in-game-item" or "game-vc". */
  type: string
  badge_id?: string | null
  display_name: string
  description?: string
  img_url: string
  updated_at?: ServerDate
  created_at?: ServerDate
  rewardTierText?: string | null
  reward_tier_high?: number | null
  reward_tier_low?: number | null
  hasEarned?: boolean | null
  hasViewed?: boolean | null
  hasClaimed?: boolean | null
  manual_claimable_until?: ServerDate
  hasShownPopup?: boolean | null
  structures?: EventStructureRecord[]
  code?: string | null
  codeTitle?: string | null
  codeDescription?: string | null
  codeExpirationDate?: string | null
  codeSingleUse?: boolean | null
  ranOutOfCodes?: boolean | null
  /** Restricted to participants who represent one of these communities. */
  requiredEventGroupings?:
    | {
        groupId?: string | null
        groupName?: string | null
        groupImgUrl?: string | null
        isUserInGrouping?: boolean | null
      }[]
    | null
  fulfillmentError?: boolean | null
  fulfillment_error_message?: string | null
}

export interface RewardFlags {
  has_viewed?: boolean
  has_claimed?: boolean
  has_shown_popup?: boolean
}
