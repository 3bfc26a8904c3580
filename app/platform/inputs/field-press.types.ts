/** Props that tell the listener of a press on a text field, maybe twice. */
export type FieldPress = (listener: () => void) => Partial<Record<'onFocus' | 'onMouseDown' | 'onClick', () => void>>
