/** Of the page that is shown: others stay below it without a size. */
export const shownTitle = (pages: HTMLElement) =>
  [...pages.querySelectorAll('h1')].find((title) => title.offsetWidth) ?? null
