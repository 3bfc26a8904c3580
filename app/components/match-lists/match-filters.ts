import type { MatchFilters } from 'app/api/records/server-driven-ui'
import type { FilterRowEntry } from './filter-row'

/** The server's filters as entries, with nothing selected yet. */
export const toFilterEntries = (offered: MatchFilters, titleOf: (key: string) => string): FilterRowEntry[] =>
  Object.entries(offered).map(([key, options]) => ({
    key,
    title: titleOf(key),
    types: Object.keys(options),
    selectedTypes: [],
  }))

/** The selected options as the server expects them: by the numbers that it gave them. */
export const toChosenFilters = (entries: FilterRowEntry[], offered: MatchFilters): Record<string, number[]> =>
  Object.fromEntries(
    entries
      .map(({ key, selectedTypes }) => {
        const numbers = selectedTypes.map((label) => offered[key]?.[label])
        return [key, numbers.filter((number) => number !== undefined)] as const
      })
      .filter(([, numbers]) => numbers.length),
  )
