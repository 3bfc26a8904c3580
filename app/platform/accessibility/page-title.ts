import type { PageTitle } from './page-title.types'

const title: PageTitle = { box: {}, text: { accessibilityRole: 'header' } }

/** Phones move a screen reader to each page that opens, and back, by themselves. */
export const usePageTitle = (_hasTitle: boolean, _level?: 1 | 2) => title
