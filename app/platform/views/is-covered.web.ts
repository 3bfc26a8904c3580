/** Whether the view's centre is covered by something else, or outside the window. */
export function isCovered(view: object) {
  const element = view as HTMLElement
  const { left, top, width, height } = element.getBoundingClientRect()
  return !element.contains(document.elementFromPoint(left + width / 2, top + height / 2))
}
