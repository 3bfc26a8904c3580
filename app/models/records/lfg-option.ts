import { getParent, type Instance, types } from 'mobx-state-tree'

/** One option of a preference. */
export const LFGOptionModel = types
  .model('LFGOption', {
    label: types.string,
    /** Selected. */
    value: types.boolean,
    count: types.maybe(types.number),
    /** "multi", or "exclusive": never selected together with others. Later versions may add more. */
    type: types.maybe(types.string),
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
  .actions((self) => ({
    /** Also deselects what can't be selected together with it. */
    changeValue(value: boolean) {
      self.value = value
      if (value) {
        for (const other of getParent<Options>(self).values())
          if (other !== self && !goTogether(self, other)) other.changeValue(false)
      } else if (self.isMatchTypeSet) {
        const { matchTypes } = getParent<{ matchTypes: Options }>(self, 2)
        for (const type of matchTypes.values())
          if (type.value && type.matchTypeSet === self.matchTypeSet) type.changeValue(false)
      }
    },
  }))

export interface LFGOption extends Instance<typeof LFGOptionModel> {}

type Options = Map<string, LFGOption>

const goTogether = (chosen: Pick<LFGOption, 'type' | 'roleSet'>, other: typeof chosen): boolean =>
  chosen.type !== 'exclusive' && other.type !== 'exclusive' && (!chosen.roleSet || chosen.roleSet === other.roleSet)
