import type { LFGOption } from 'app/models/records/lfg-option'
import type { LFGPreferences } from 'app/models/records/lfg-preferences'

export interface PreferenceSection {
  title: string
  data: LFGOption[]
  tip?: string
}

const AGENT_TIP = 'We suggest focusing on three agents at a time to help you learn the meta.'
const ROLE_TIP =
  'Choose carefully. Role preference is extremely important when considering team composition.  Learn more about each role by visiting the coaching tab.'

export const inOrder = (options: Iterable<LFGOption> = []) =>
  [...options].sort((one, other) => (one.order ?? 0) - (other.order ?? 0))

/** What can be chosen next to what is selected already. */
export function getPreferenceSections(preferences: LFGPreferences): PreferenceSection[] {
  const { selectedMatchTypeSets, selectedRoleSet, selectedMapSet, characters } = preferences
  const groups = preferences.getMatchTypeSets
  const types = preferences.getMatchTypes.filter(
    ({ matchTypeSet = '' }) => !groups.length || selectedMatchTypeSets.includes(matchTypeSet),
  )
  const hasCharacters = !!characters?.size
  const sections = [
    groups.length > 0 && { title: 'MATCH GROUPS', data: groups },
    { title: 'MATCH TYPE', data: types },
    selectedRoleSet && hasCharacters && { title: 'SELECT 3 DESIRED AGENTS', data: characters.values(), tip: AGENT_TIP },
    preferences.matchTypeHasRoleOptions &&
      !hasCharacters && { title: 'ROLE PREFERENCES', data: preferences.selectedRoleSetOptions, tip: ROLE_TIP },
    selectedMapSet && { title: 'MAPS', data: preferences.selectedMapSetOptions },
  ]
  return sections.flatMap((section) => (section ? [{ ...section, data: inOrder(section.data) }] : []))
}
