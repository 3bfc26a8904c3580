import { isUnanswered } from 'app/api/result'
import { useForm } from 'app/components/form-cells'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { randomId } from 'app/platform/random-id'
import { useEffect, useRef, useState } from 'react'

interface Rule {
  title: string
  description: string
  /** The address of the present picture, or the path of a new one. */
  image: string
  published: number
}

/** What the user has changed: a colleague may have changed the rest meanwhile. */
const changesOf = (saved: Rule, entered: Rule) =>
  Object.fromEntries(
    Object.entries(entered).filter(([name, value]) => value !== saved[name as keyof Rule]),
  ) as Partial<Rule>

/** Edits a rule. A new one is created as a draft; publishing it takes a second request. */
export function useRuleEditor(communityId: string, params: RouteParams['addRule']) {
  const { communitySettingsStore: store } = useStores()
  const { isEditRule, ruleId, ruleTitle = '', ruleDescription = '', ruleImage = '', published = 0 } = params ?? {}
  const [initial] = useState<Rule>(() => ({
    title: isEditRule ? ruleTitle : '',
    description: ruleDescription,
    image: ruleImage,
    published,
  }))
  /** What the server has. */
  const saved = useRef({ id: isEditRule ? ruleId : undefined, rule: initial })
  /** A new rule whose response was lost. Resent unchanged, with its key, it exists only once; later edits follow. */
  const lost = useRef<{ key: string; rule: Rule }>(undefined)

  const form = useForm<Rule>({
    values: initial,
    async save(entered) {
      if (!saved.current.id) {
        const { key, rule } = lost.current ?? { key: randomId(), rule: entered }
        const made = await store.addCommunityRule(communityId, rule, key)
        lost.current = isUnanswered(made) ? { key, rule } : undefined
        if (made.kind !== 'ok') return made
        // If publishing fails, the next attempt mustn't create it again.
        saved.current = { id: made.id, rule: { ...rule, published: 0 } }
      }
      const { id: rule_id, rule } = saved.current
      const changes = changesOf(rule, entered)
      if (!rule_id || !Object.keys(changes).length) return { kind: 'ok' }
      return store.updateCommunityRule({ community_id: communityId, rule_id, ...changes })
    },
    failures: { 'bad-request': 'communityEditRules.enterTitle', 'not-found': 'comments.gone' },
  })

  // A title from the prompt before this page counts as typed here, so leaving asks first.
  useEffect(() => {
    if (!isEditRule) form.setValue('title', ruleTitle, { shouldDirty: true })
  }, [isEditRule, ruleTitle, form.setValue])

  const saveAs = (state: number, send = form.submit) => {
    form.setValue('published', state, { shouldDirty: true })
    return send()
  }
  return {
    form,
    publish: () => saveAs(1),
    moveToDrafts: () => saveAs(0),
    /** Keeps the rule published or unpublished, as it was. */
    saveAndLeave: () => (form.isChanged ? saveAs(initial.published, form.submitOrLeave) : form.leave()),
    /** An unsaved rule needs no request. */
    remove: () =>
      saved.current.id ? store.deleteCommunityRule(communityId, saved.current.id) : Promise.resolve({ kind: 'ok' }),
  }
}
