import type { Cases } from '../testing/cases'
import type { communityRules } from './community-rules'

const photo = 'data:image/png;base64,AA=='

export const communityRulesCases: Cases<typeof communityRules> = {
  fetchCommunityRecommendedRules: { asks: 'GET /community-recommended-rules', gives: 'recommendedRules' },
  addCommunityRule: [
    {
      args: ['communityId', 'title', 'description', photo],
      asks: 'POST /communities/communityId/rules',
      form: { title: 'title', description: 'description', image: 'image/jpeg' },
      gives: 'communityRule',
    },
    {
      args: ['communityId', 'title', '', undefined, 'ruleId'],
      asks: 'POST /communities/communityId/rules',
      form: { community_rules_recommended_id: 'ruleId', title: 'title' },
      gives: 'communityRule',
    },
  ],
  updateCommunityRule: [
    {
      args: [
        { community_id: 'communityId', rule_id: 'ruleId', title: 'title', description: '', published: 0, image: photo },
      ],
      asks: 'PATCH /communities/communityId/rules/ruleId',
      form: { title: 'title', description: '', published: '0', image: 'image/jpeg' },
    },
    {
      args: [{ community_id: 'communityId', rule_id: 'ruleId', title: 'title', description: null }],
      asks: 'PATCH /communities/communityId/rules/ruleId',
      form: { title: 'title' },
    },
  ],
  deleteCommunityRule: { args: ['communityId', 'ruleId'], asks: 'DELETE /communities/communityId/rules/ruleId' },
  reorderCommunityRules: {
    args: ['communityId', ['a', 'b']],
    asks: 'POST /communities/communityId/rules/order',
    sends: { ruleOrder: ['a', 'b'] },
  },
}
