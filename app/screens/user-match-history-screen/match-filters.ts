import type { ActRecord, UserMatchRecord } from 'app/api/records/match-stats'

/** What a filter offers: the text shown, and what the selection keeps. */
export interface TypeFilter {
  display: string
  key: string
}

export interface Selection {
  types: string[]
  acts: ActRecord[]
}

export const allActsFilter: ActRecord = { actName: 'All', actNameShort: 'All' }
export const everything: Selection = { types: ['all'], acts: [allActsFilter] }

export const typeFilter = (display: string): TypeFilter => ({ display, key: display.toLowerCase() })

/** Toggles an option. An empty selection becomes "all", which excludes the other options. */
export function toggle<T>(selected: T[], pressed: T, all: T, isSame = (a: T, b: T) => a === b) {
  if (isSame(pressed, all)) return [all]
  const others = selected.filter((one) => !isSame(one, pressed) && !isSame(one, all))
  if (!selected.some((one) => isSame(one, pressed))) return [...others, pressed]
  return others.length ? others : [all]
}

export const isSameAct = (a: ActRecord, b: ActRecord) => a.actName === b.actName

export const filterMatches = <Match extends UserMatchRecord>(matches: Match[], { types, acts }: Selection) =>
  matches.filter((match) => {
    const isType = types[0] === 'all' || types.includes(match.gameMode.toLowerCase())
    const actName = 'actName' in match ? match.actName : undefined
    return isType && acts.some((act) => act.actName === 'All' || act.actName === actName)
  })
