import { randomUUID } from 'node:crypto'
import type { CommunityRuleRecord } from 'app/api/records/communities'
import { LONGEST } from 'app/api/records/limits'
import type { Community } from '../world/communities'
import { recommendedRules } from '../world/recommended-rules'
import { communityFor } from './communities'
import { createRouter, found, refuse } from './create-router'
import { keepUpload } from './keep-upload'
import { readText } from './read-text'

/** Members see the published rules, numbered without gaps; drafts come after them. */
function renumber(community: Community) {
  community.rules.sort((one, other) => other.published - one.published)
  community.rules.forEach((rule, at) => {
    rule.order_index = at
  })
}

function readTitle(sent: unknown) {
  const title = readText(sent, LONGEST.ruleTitle).trim()
  if (!title) throw refuse(400, 'BadRequest')
  return title
}

export const communityRules = createRouter()
  .get('/community-recommended-rules', (c) => c.json(recommendedRules(c.var.world)))

  /** A draft, until it is published. */
  .post('/communities/:id/rules', async (c) => {
    const { world } = c.var
    const community = communityFor(c, 'manage_community')
    const { community_rules_recommended_id: template, title, description, image } = await c.req.parseBody()
    const adopted = template ? found(recommendedRules(world).find(({ id }) => id === template)) : undefined
    const known = adopted && community.rules.find((rule) => rule.community_rules_recommended_id === adopted.id)
    if (known) return c.json(known)
    const rule: CommunityRuleRecord = {
      id: randomUUID(),
      community_id: community.id,
      title: adopted?.title ?? readTitle(title),
      description: adopted?.description ?? readText(description ?? '', LONGEST.ruleDescription),
      img_url: image ? (await keepUpload(world, image)).url : (adopted?.img_url ?? null),
      published: 0,
      order_index: community.rules.length,
      community_rules_recommended_id: adopted?.id ?? null,
    }
    community.rules.push(rule)
    return c.json(rule)
  })

  /** What is left out stays as it is. */
  .patch('/communities/:id/rules/:ruleId', async (c) => {
    const community = communityFor(c, 'manage_community')
    const rule = found(community.rules.find(({ id }) => id === c.req.param('ruleId')))
    const { title, description, image, published } = await c.req.parseBody()
    const isAdopted = Boolean(rule.community_rules_recommended_id)
    const changes: Partial<CommunityRuleRecord> = {
      ...(title !== undefined && !isAdopted && { title: readTitle(title) }),
      ...(description !== undefined && !isAdopted && { description: readText(description, LONGEST.ruleDescription) }),
      ...(published !== undefined && { published: Number(published === '1') }),
      ...(image && { img_url: (await keepUpload(c.var.world, image)).url }),
    }
    Object.assign(rule, changes)
    renumber(community)
    return c.json({})
  })
  .delete('/communities/:id/rules/:ruleId', (c) => {
    const community = communityFor(c, 'manage_community')
    const rule = found(community.rules.find(({ id }) => id === c.req.param('ruleId')))
    community.rules.splice(community.rules.indexOf(rule), 1)
    renumber(community)
    return c.json({})
  })

  /** Those that a colleague has published meanwhile are not among the order sent, and keep their places at the end. */
  .post('/communities/:id/rules/order', async (c) => {
    const community = communityFor(c, 'manage_community')
    const { ruleOrder }: { ruleOrder: string[] } = await c.req.json()
    const placeOf = ({ id }: CommunityRuleRecord) => (ruleOrder.includes(id) ? ruleOrder.indexOf(id) : ruleOrder.length)
    community.rules.sort((one, other) => placeOf(one) - placeOf(other))
    renumber(community)
    return c.json({})
  })
