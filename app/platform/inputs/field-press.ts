import type { FieldPress } from './field-press.types'

/** Phones know no press on a text field without the focus, nor the focus without a press. */
export const onFieldPress: FieldPress = (listener) => ({ onFocus: listener })
