import type { FieldPress } from './field-press.types'

/** The focus alone may be that of somebody who goes on by the Tab key. Screen readers only click. */
export const onFieldPress: FieldPress = (listener) => ({ onMouseDown: listener, onClick: listener })
