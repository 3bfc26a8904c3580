import type { ComponentType } from 'react'
import { EventRequirementCommunityPanel } from './community-panel'
import { EventRequirementConnectGamePanel } from './connect-game-panel'
import type { RequirementPanelProps } from './event-requirement-panel'
import { EventRequirementFollowUserPanel } from './follow-user-panel'
import { EventRequirementFullTeamPanel } from './full-team-panel'
import { EventRequirementMinimumAgePanel } from './minimum-age-panel'
import { EventRequirementPublicTeamPanel } from './public-team-panel'
import { EventRequirementRepresentCommunityPanel } from './represent-community-panel'

const panels: Record<string, ComponentType<RequirementPanelProps> | undefined> = {
  game: EventRequirementConnectGamePanel,
  community: EventRequirementCommunityPanel,
  'follow-user': EventRequirementFollowUserPanel,
  'full-team': EventRequirementFullTeamPanel,
  'represent-community': EventRequirementRepresentCommunityPanel,
  'verified-age': EventRequirementMinimumAgePanel,
  'public-team': EventRequirementPublicTeamPanel,
}

/** Null for a type that this version doesn't know. */
export const getRequirementPanelComponent = (type: string) => panels[type] ?? null
