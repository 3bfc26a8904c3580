import type { LFGOption } from 'app/models/records/lfg-option'
import type { LFGPreferences } from 'app/models/records/lfg-preferences'
import { useState } from 'react'
import { inOrder } from './preference-sections'

/** Selected agents come first. */
export const sortAgents = ({ characters }: LFGPreferences) => {
  const all = inOrder(characters?.values())
  return [...all.filter(({ value }) => value), ...all.filter(({ value }) => !value)]
}

/** Toggles an agent. At the limit, a new one replaces the one that was chosen first. */
export function useAgentChoice(draft?: LFGPreferences) {
  /** Labels in the order in which they were chosen. */
  const [chosen, setChosen] = useState<string[]>([])

  return (agent: LFGOption) => {
    if (!draft) return
    const selected = draft.selectedCharacterValues ?? []
    const known = selected.map(({ label }) => label)
    const queue = [
      ...known.filter((label) => !chosen.includes(label)),
      ...chosen.filter((label) => known.includes(label)),
    ]
    const isOn = !agent.value
    const replaced = isOn && draft.isMaxCharactersAmount ? queue[0] : undefined
    selected.find(({ label }) => label === replaced)?.changeValue(false)
    const others = queue.filter((label) => label !== replaced && label !== agent.label)
    setChosen(isOn ? [...others, agent.label] : others)
    agent.changeValue(isOn)
  }
}
