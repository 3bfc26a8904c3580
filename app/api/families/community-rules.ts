import type { CommunityRuleRecord, RecommendedRuleRecord } from 'app/api/records/communities'
import { createImagePayload, form } from '../form'
import type { Http } from '../http'
import { path } from '../path'

interface RuleChanges {
  community_id: string
  rule_id: string
  title?: string
  description?: string | null
  image?: string | null
  published?: number | null
}

export const communityRules = ({ get, post, patch, remove }: Http) => ({
  fetchCommunityRecommendedRules: () =>
    get('/community-recommended-rules', (recommendedRules: RecommendedRuleRecord[]) => ({ recommendedRules })),
  addCommunityRule: (
    communityId: string,
    title: string,
    description?: string | null,
    imagePath?: string | null,
    recommendedRuleId?: string | null,
    key?: string,
  ) =>
    post(
      path`/communities/${communityId}/rules`,
      form({
        community_rules_recommended_id: recommendedRuleId || undefined,
        title,
        description: description || undefined,
        image: createImagePayload(imagePath),
      }),
      (communityRule: CommunityRuleRecord) => ({ communityRule }),
      { key },
    ),
  updateCommunityRule: ({ community_id, rule_id, title, description, published, image }: RuleChanges) =>
    patch(
      path`/communities/${community_id}/rules/${rule_id}`,
      form({ title, description, published, image: createImagePayload(image) }),
    ),
  deleteCommunityRule: (communityId: string, ruleId: string) =>
    remove(path`/communities/${communityId}/rules/${ruleId}`),
  /** Published rules only. */
  reorderCommunityRules: (communityId: string, ruleOrder: string[]) =>
    post(path`/communities/${communityId}/rules/order`, { ruleOrder }),
})
