import type { Role } from 'react-native'
import type { Combobox } from './combobox.types'
import { isComposing } from './is-composing.web'

const ID = 'field-list'
const optionId = (index: number) => `${ID}-${index}`

export const { startsWithFirst, pressListKey, fieldOfList, listOfField, optionOfList }: Combobox = {
  /** False on touch devices, where the return key inserts a line break. */
  startsWithFirst: () => !matchMedia('(pointer: coarse)').matches,

  pressListKey(event, { move, take, close }) {
    const pressed = event.nativeEvent as unknown as KeyboardEvent
    const { key, shiftKey, ctrlKey, altKey, metaKey } = pressed
    if (isComposing(pressed)) return false
    if (key === 'Tab') close() // the focus leaves the field
    if (shiftKey || ctrlKey || altKey || metaKey) return false
    const isTaken =
      key === 'ArrowDown' ? move(1) : key === 'ArrowUp' ? move(-1) : key === 'Enter' ? take() : key === 'Escape'
    if (key === 'Escape') close()
    if (isTaken) event.preventDefault()
    return isTaken
  },

  /** Without the role "combobox", which a <textarea> may not have. */
  fieldOfList: (activeIndex) =>
    ({
      'aria-autocomplete': 'list',
      'aria-haspopup': 'listbox',
      'aria-controls': ID,
      'aria-activedescendant': activeIndex < 0 ? undefined : optionId(activeIndex),
    }) as object,

  listOfField: (label) => ({ role: 'listbox' as Role, id: ID, 'aria-label': label }),

  optionOfList: ({ index, count, isActive }) => ({
    role: 'option',
    id: optionId(index),
    focusable: false,
    'aria-selected': isActive,
    ...{ 'aria-posinset': index + 1, 'aria-setsize': count },
  }),
}
