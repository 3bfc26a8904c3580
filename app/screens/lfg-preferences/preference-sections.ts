import type { en } from 'app/i18n/en'
import { translate } from 'app/i18n/translate'
import type { LFGOption } from 'app/models/records/lfg-option'
import type { LFGPreferences } from 'app/models/records/lfg-preferences'

export interface PreferenceSection {
  title: string
  data: LFGOption[]
  tip?: string
}

const t = (key: keyof typeof en.lookingForGroupPreferencesScreen) =>
  translate(`lookingForGroupPreferencesScreen.${key}`)

export const inOrder = (options: Iterable<LFGOption> = []) =>
  [...options].sort((one, other) => (one.order ?? 0) - (other.order ?? 0))

/** The options that the current selection allows. */
export function getPreferenceSections(preferences: LFGPreferences): PreferenceSection[] {
  const { selectedMatchTypeSets, selectedRoleSet, selectedMapSet, characters } = preferences
  const groups = preferences.getMatchTypeSets
  const types = preferences.getMatchTypes.filter(
    ({ matchTypeSet = '' }) => !groups.length || selectedMatchTypeSets.includes(matchTypeSet),
  )
  const hasCharacters = !!characters?.size
  const sections = [
    groups.length > 0 && { title: t('matchGroups'), data: groups },
    { title: t('matchType'), data: types },
    selectedRoleSet && hasCharacters && { title: t('agents'), data: characters.values(), tip: t('agentTip') },
    preferences.matchTypeHasRoleOptions &&
      !hasCharacters && { title: t('roles'), data: preferences.selectedRoleSetOptions, tip: t('roleTip') },
    selectedMapSet && { title: t('maps'), data: preferences.selectedMapSetOptions },
  ]
  return sections.flatMap((section) => (section ? [{ ...section, data: inOrder(section.data) }] : []))
}
