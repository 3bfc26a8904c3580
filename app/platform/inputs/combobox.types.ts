import type { PressableProps, TextInputKeyPressEvent, TextInputProps, ViewProps } from 'react-native'

/** What the keys do in an open list. Where nothing was found, `move` and `take` return false: the keys are the text's. */
export interface ListKeys {
  move: (step: 1 | -1) => boolean
  take: () => boolean
  close: () => void
}

/**
 * A text field with a list to choose from: the field keeps the focus, and screen readers are told which row is active.
 * One list is open at a time.
 */
export interface Combobox {
  /** Whether the first row is active before any arrow is pressed. */
  startsWithFirst: () => boolean
  /** Whether the key belonged to the list. */
  pressListKey: (event: TextInputKeyPressEvent, keys: ListKeys) => boolean
  fieldOfList: (activeIndex: number) => TextInputProps
  listOfField: (label: string) => ViewProps
  optionOfList: (place: { index: number; count: number; isActive: boolean }) => PressableProps
}
