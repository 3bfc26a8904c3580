/** Props for controls beside a text field: pressing them doesn't blur the field. Phones do that by themselves. */
export const keepFocus: object = {}
