/** Safari ends the composition before it reports the key that ended it: only `keyCode` 229 still identifies it. */
export const isComposing = (event: KeyboardEvent) => event.isComposing || event.keyCode === 229
