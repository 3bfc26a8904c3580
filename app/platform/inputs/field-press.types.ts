/** Props that call the listener when a text field is pressed, possibly twice. */
export type FieldPress = (listener: () => void) => Partial<Record<'onFocus' | 'onMouseDown' | 'onClick', () => void>>
