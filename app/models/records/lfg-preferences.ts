import { type Instance, types } from 'mobx-state-tree'

/** One option of a preference. */
export const LFGOptionModel = types.model('LFGOption', {
  label: types.string,
  /** Selected. */
  value: types.boolean,
  count: types.maybe(types.number),
  type: types.maybe(types.enumeration(['multi', 'exclusive'])),
  roleSet: types.maybe(types.string),
  mapSet: types.maybe(types.string),
  order: types.maybe(types.number),
  matchTypeSet: types.maybe(types.string),
  isMatchTypeSet: false,
  role: types.maybe(types.string),
  maxCharacterSelect: types.maybe(types.number),
  minCharacterSelect: types.maybe(types.number),
  imgUrl: types.maybe(types.string),
})

export interface LFGOption extends Instance<typeof LFGOptionModel> {}

const selectedKeys = (options: Iterable<[string, LFGOption]> = []) =>
  [...options].filter(([, { value }]) => value).map(([key]) => key)

/** A game's matchmaking preferences, with the user's selection. */
export const LFGPreferencesModel = types
  .model('LFGPreference', {
    matchTypes: types.map(LFGOptionModel),
    mapSets: types.map(types.model('LFGMapSet', { maps: types.map(LFGOptionModel) })),
    roleSets: types.map(types.model('LFGRoleSet', { teamSize: types.number, roles: types.map(LFGOptionModel) })),
    matchTypeSets: types.map(LFGOptionModel),
    /** Undefined in games without them. */
    characters: types.maybe(types.map(LFGOptionModel)),
  })
  .views((self) => {
    /** The first selected match type determines the available roles and maps. */
    const matchType = () => [...self.matchTypes.values()].find(({ value }) => value)
    return {
      get selectedMatchTypes() {
        return selectedKeys(self.matchTypes)
      },
      get selectedRoleSet() {
        return self.roleSets.get(matchType()?.roleSet ?? '')
      },
      get selectedMapSet() {
        return self.mapSets.get(matchType()?.mapSet ?? '')
      },
      get selectedCharacterKeys() {
        return self.characters && selectedKeys(self.characters)
      },
    }
  })
  .views((self) => ({
    get selectedRoleKeys() {
      return selectedKeys(self.selectedRoleSet?.roles)
    },
    get selectedMapKeys() {
      return selectedKeys(self.selectedMapSet?.maps)
    },
  }))

export interface LFGPreferences extends Instance<typeof LFGPreferencesModel> {}
