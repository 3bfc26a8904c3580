import type { PressableProps, TextInputKeyPressEvent, TextInputProps, ViewProps } from 'react-native'

/** Key actions of an open list. Without results, `move` and `take` return false: the text field gets the key. */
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
