import type { FieldPress } from './field-press.types'

/** Not `onFocus`, since the Tab key also focuses fields. Screen readers only send the click. */
export const onFieldPress: FieldPress = (listener) => ({ onMouseDown: listener, onClick: listener })
