/** Safari ends the composition before it tells of the key that did so: only the code is left to know it by. */
export const isComposing = (event: KeyboardEvent) => event.isComposing || event.keyCode === 229
