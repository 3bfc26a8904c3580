import type { FieldPress } from './field-press.types'

/** On phones, users can focus a text field only by pressing it. */
export const onFieldPress: FieldPress = (listener) => ({ onFocus: listener })
