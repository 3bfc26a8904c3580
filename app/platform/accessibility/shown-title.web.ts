/** The title of the visible page: covered pages stay in the document, but have no size. */
export const shownTitle = (pages: HTMLElement) =>
  [...pages.querySelectorAll('h1')].find((title) => title.offsetWidth) ?? null
