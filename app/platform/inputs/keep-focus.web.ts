export const keepFocus: object = { onMouseDown: (event: MouseEvent) => event.preventDefault() }
