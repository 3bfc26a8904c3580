import { randomUUID } from 'node:crypto'
import type { CommunityRuleRecord } from 'app/api/records/communities'
import { LONGEST } from 'app/api/records/limits'
import type { Community } from '../world/communities'
import { recommendedRules } from '../world/recommended-rules'
import { communityFor } from './communities'
import { createRouter, found, refuse } from './create-router'
import { keepUpload } from './keep-upload'
import { file, flag, listOf, optional, readBody, text, textUpTo } from './read-body'

/** Members see the published rules, numbered without gaps; drafts come after them. */
function renumber(community: Community) {
  community.rules.sort((one, other) => other.published - one.published)
  community.rules.forEach((rule, at) => {
    rule.order_index = at
  })
}

const texts = {
  title: optional(textUpTo(LONGEST.ruleTitle)),
  description: optional(textUpTo(LONGEST.ruleDescription)),
  image: optional(file),
}

function checkTitle(given = '') {
  const title = given.trim()
  if (!title) throw refuse(400, 'BadRequest')
  return title
}

export const communityRules = createRouter()
  .get('/community-recommended-rules', (c) => c.json(recommendedRules(c.var.world)))

  /** Creates a draft. Only a later change publishes it. */
  .post('/communities/:id/rules', async (c) => {
    const { world } = c.var
    const community = communityFor(c, 'manage_community')
    const {
      community_rules_recommended_id: template,
      title,
      description,
      image,
    } = await readBody(c, { community_rules_recommended_id: optional(text), ...texts })
    const adopted = template ? found(recommendedRules(world).find(({ id }) => id === template)) : undefined
    const known = adopted && community.rules.find((rule) => rule.community_rules_recommended_id === adopted.id)
    if (known) return c.json(known)
    const rule: CommunityRuleRecord = {
      id: randomUUID(),
      community_id: community.id,
      title: adopted?.title ?? checkTitle(title),
      description: adopted?.description ?? description ?? '',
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
    const { title, description, image, published } = await readBody(c, { ...texts, published: optional(flag) })
    const isAdopted = Boolean(rule.community_rules_recommended_id)
    const changes: Partial<CommunityRuleRecord> = {
      ...(title !== undefined && !isAdopted && { title: checkTitle(title) }),
      ...(description !== undefined && !isAdopted && { description }),
      ...(published !== undefined && { published: Number(published) }),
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

  /** Rules that the request omits, because a colleague has published them meanwhile, come last. */
  .post('/communities/:id/rules/order', async (c) => {
    const community = communityFor(c, 'manage_community')
    const { ruleOrder } = await readBody(c, { ruleOrder: listOf(text) })
    const placeOf = ({ id }: CommunityRuleRecord) => (ruleOrder.includes(id) ? ruleOrder.indexOf(id) : ruleOrder.length)
    community.rules.sort((one, other) => placeOf(one) - placeOf(other))
    renumber(community)
    return c.json({})
  })
