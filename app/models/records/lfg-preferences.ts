import type { GamePreferencesRecord } from 'app/api/records/lfg'
import { type Instance, types } from 'mobx-state-tree'
import { type LFGOption, LFGOptionModel } from './lfg-option'

type Entry = [key: string, option: LFGOption]

const selected = (options: Iterable<Entry> = []) => [...options].filter(([, { value }]) => value)
const keysOf = (entries: Entry[]) => entries.map(([key]) => key)
const optionsOf = (entries: Entry[]) => entries.map(([, option]) => option)

const LFGRoleSetModel = types.model('LFGRoleSet', { teamSize: types.number, roles: types.map(LFGOptionModel) })
const LFGMapSetModel = types.model('LFGMapSet', { maps: types.map(LFGOptionModel) })

/** Adds to each group its own key, by which match types refer to it. */
const nameMatchTypeSets = (snapshot: GamePreferencesRecord): GamePreferencesRecord => {
  if (!snapshot?.matchTypeSets) return snapshot // undefined, too, is checked against the model
  const groups = Object.entries(snapshot.matchTypeSets)
  const named = groups.map(([key, group]) => [key, { ...group, isMatchTypeSet: true, matchTypeSet: key }])
  return { ...snapshot, matchTypeSets: Object.fromEntries(named) }
}

/** A game's matchmaking preferences, with the user's selection. Maps keep the server's order. */
export const LFGPreferencesModel = types
  .model('LFGPreference', {
    matchTypes: types.map(LFGOptionModel),
    mapSets: types.map(LFGMapSetModel),
    roleSets: types.map(LFGRoleSetModel),
    /** Groups of match types. */
    matchTypeSets: types.map(LFGOptionModel),
    /** Undefined in games without them. */
    characters: types.maybe(types.map(LFGOptionModel)),
  })
  .preProcessSnapshot(nameMatchTypeSets)
  .views((self) => ({
    get getMatchTypes() {
      return [...self.matchTypes.values()]
    },
    get selectedMatchTypes() {
      return keysOf(selected(self.matchTypes))
    },
    get getMatchTypeSets() {
      return [...self.matchTypeSets.values()]
    },
    get selectedMatchTypeSets() {
      return keysOf(selected(self.matchTypeSets))
    },
    /** The first selected one determines the available roles and maps, and the number of characters. */
    get firstMatchType() {
      return selected(self.matchTypes)[0]?.[1]
    },
    get selectedCharacterEntries() {
      return self.characters && selected(self.characters)
    },
    get hasMapOptions() {
      return self.mapSets.size > 0
    },
    getCharacterLabel: (key?: string | null) => self.characters?.get(key ?? '')?.label ?? '',
  }))
  .views((self) => ({
    get selectedRoleSetKey() {
      return self.firstMatchType?.roleSet
    },
    get selectedRoleSet() {
      return self.roleSets.get(self.firstMatchType?.roleSet ?? '')
    },
    get selectedMapSetKey() {
      return self.firstMatchType?.mapSet
    },
    get selectedMapSet() {
      return self.mapSets.get(self.firstMatchType?.mapSet ?? '')
    },
    get selectedCharacterKeys() {
      return self.selectedCharacterEntries && keysOf(self.selectedCharacterEntries)
    },
    get selectedCharacterValues() {
      return self.selectedCharacterEntries && optionsOf(self.selectedCharacterEntries)
    },
  }))
  .views((self) => ({
    get selectedRoleSetOptions() {
      return [...(self.selectedRoleSet?.roles.values() ?? [])]
    },
    get selectedRoleEntries() {
      return selected(self.selectedRoleSet?.roles)
    },
    get selectedMapSetOptions() {
      return [...(self.selectedMapSet?.maps.values() ?? [])]
    },
    get selectedMapEntries() {
      return selected(self.selectedMapSet?.maps)
    },
    getCurrentRoleSetRoleLabel: (key?: string | null) => self.selectedRoleSet?.roles.get(key ?? '')?.label ?? '',
    get isCharactersAmountValid() {
      const { minCharacterSelect: min, maxCharacterSelect: max } = self.firstMatchType ?? {}
      const count = self.selectedCharacterEntries?.length ?? 0
      return (!min || count >= min) && (!max || count <= max)
    },
    get isMaxCharactersAmount() {
      const max = self.firstMatchType?.maxCharacterSelect
      return !!max && (self.selectedCharacterEntries?.length ?? 0) >= max
    },
  }))
  .views((self) => ({
    get selectedRolValues() {
      return optionsOf(self.selectedRoleEntries)
    },
    get selectedRoleKeys() {
      return keysOf(self.selectedRoleEntries)
    },
    get selectedMapValues() {
      return optionsOf(self.selectedMapEntries)
    },
    get selectedMapKeys() {
      return keysOf(self.selectedMapEntries)
    },
    get matchTypeHasRoleOptions() {
      return self.selectedRoleSetOptions.length > 0
    },
  }))
  .views((self) => ({
    /** Complete enough to be saved and to search with. */
    get filledOut() {
      const hasPart =
        !!self.selectedCharacterEntries?.length || !self.matchTypeHasRoleOptions || self.selectedRoleKeys.length > 0
      const hasMap = !self.hasMapOptions || self.selectedMapKeys.length > 0
      return self.selectedMatchTypes.length > 0 && hasPart && hasMap && self.isCharactersAmountValid
    },
  }))

export interface LFGPreferences extends Instance<typeof LFGPreferencesModel> {}
