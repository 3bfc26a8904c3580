import type { Combobox } from './combobox.types'

/** Phones have no arrow keys: rows are buttons to press. */
export const { startsWithFirst, pressListKey, fieldOfList, listOfField, optionOfList }: Combobox = {
  startsWithFirst: () => false,
  pressListKey: () => false,
  fieldOfList: () => ({}),
  listOfField: () => ({}),
  optionOfList: () => ({}),
}
