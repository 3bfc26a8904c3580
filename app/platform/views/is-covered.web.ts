/** Something else is drawn over its middle, or it lies outside the window. */
export function isCovered(view: object) {
  const element = view as HTMLElement
  const { left, top, width, height } = element.getBoundingClientRect()
  return !element.contains(document.elementFromPoint(left + width / 2, top + height / 2))
}
