import type { MatchFilters } from 'app/api/records/server-driven-ui'
import type { FilterRowEntry } from './filter-row'

/** What the server offers, with nothing chosen yet. */
export const toFilterEntries = (offered: MatchFilters, titleOf: (key: string) => string): FilterRowEntry[] =>
  Object.entries(offered).map(([key, options]) => ({
    key,
    title: titleOf(key),
    types: Object.keys(options),
    selectedTypes: [],
  }))

/** What the server is asked for: the numbers that it gave the chosen options. */
export const toChosenFilters = (entries: FilterRowEntry[], offered: MatchFilters): Record<string, number[]> =>
  Object.fromEntries(
    entries
      .map(({ key, selectedTypes }) => {
        const numbers = selectedTypes.map((label) => offered[key]?.[label])
        return [key, numbers.filter((number) => number !== undefined)] as const
      })
      .filter(([, numbers]) => numbers.length),
  )
