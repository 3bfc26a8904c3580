/** For controls beside a text field: a press on them leaves the field its focus. Phones do so by themselves. */
export const keepFocus: object = {}
