import type { Api } from 'app/api/api'
import type { CommunityRuleRecord } from 'app/api/records/communities'
import type { Problem } from 'app/api/result'
import { moveTo } from 'app/utils/move-to'
import { flow } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, invalidate, okIfGone, type Stale, send } from '../helpers/call-api'
import { replaceItems } from '../helpers/lists'
import { type AdministeredCommunity, type Answer, askAbout } from './administered-community'

interface NewRule {
  title: string
  description?: string
  /** The path of a picked picture. */
  image?: string
}

const WITH_DRAFTS = 1

const idsOfPublished = (rules: readonly Pick<CommunityRuleRecord, 'id' | 'published' | 'order_index'>[]) =>
  rules
    .filter(({ published }) => published)
    .sort((one, other) => one.order_index - other.order_index)
    .map(({ id }) => id)

export const ruleActions = (self: AdministeredCommunity) => {
  const fetchCommunityRules = flow(function* (): Answer {
    const result = yield* askAbout(self, 'rules', (api, id) => api.fetchCommunityRules(id, WITH_DRAFTS))
    if (result.kind === 'ok') replaceItems(self.communityRules, result.communityRules)
    return result
  })
  const showOrder = (ids: string[]) => {
    invalidate(self, 'rules')
    for (const rule of self.communityRules) if (rule.published) rule.order_index = ids.indexOf(rule.id)
  }

  return {
    fetchCommunityRules,
    fetchCommunityRecommendedRules: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'recommended rules', (api) => api.fetchCommunityRecommendedRules())
      if (result.kind === 'ok') replaceItems(self.communityRecommendedRules, result.recommendedRules)
      return result
    }),

    /** Adds a draft, and returns its id for publishing it. */
    addCommunityRule: flow(function* (
      communityId: string,
      { title, description, image }: NewRule,
      key?: string,
    ): Flow<{ kind: 'ok'; id: string } | Problem | Stale> {
      const result = yield* callApi(self, (api) =>
        api.addCommunityRule(communityId, title, description, image, null, key),
      )
      return result.kind === 'ok' ? { kind: 'ok', id: result.communityRule.id } : result
    }),
    /** Has no effect if the community has already adopted the rule. */
    addRecommendedRule: (communityId: string, id: string, title: string) =>
      send(callApi(self, (api) => api.addCommunityRule(communityId, title, null, null, id))),
    /** Omitted fields stay unchanged. */
    updateCommunityRule: (changes: Parameters<Api['updateCommunityRule']>[0]) =>
      send(callApi(self, (api) => api.updateCommunityRule(changes))),
    deleteCommunityRule: (communityId: string, ruleId: string) =>
      send(okIfGone(callApi(self, (api) => api.deleteCommunityRule(communityId, ruleId)))),

    /** Optimistic. Applies the move to the server's latest order, so that colleagues' moves are kept. */
    moveCommunityRule: flow(function* (communityId: string, ruleId: string, place: number): Answer {
      const before = idsOfPublished(self.communityRules)
      showOrder(moveTo(before, ruleId, place))
      const latest = yield* callApi(self, (api) => api.fetchCommunityRules(communityId, WITH_DRAFTS))
      const order = latest.kind === 'ok' ? moveTo(idsOfPublished(latest.communityRules), ruleId, place) : []
      const result =
        latest.kind === 'ok' ? yield* callApi(self, (api) => api.reorderCommunityRules(communityId, order)) : latest
      if (result.kind !== 'ok') showOrder(before)
      yield fetchCommunityRules()
      return result
    }),
  }
}
