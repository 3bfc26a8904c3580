import type { TxKey } from 'app/i18n/translate'
import { createContext, type Dispatch, type SetStateAction, useState } from 'react'

type DiscoverScreenStep = 'DEFAULT' | 'SEARCH'
export type SeeAllOption = 'PEOPLE' | 'COMMUNITIES'

/** In the order of the pills. */
export const DiscoverSearchPills = ['ALL', 'PEOPLE', 'EVENTS', 'COMMUNITIES', 'MEDIA'] as const
export type SearchPill = (typeof DiscoverSearchPills)[number]
export type SearchKind = Exclude<SearchPill, 'ALL'>

/** In the order of the sections under "All". */
export const searchKinds: readonly SearchKind[] = ['PEOPLE', 'COMMUNITIES', 'EVENTS', 'MEDIA']

export const titleForSearchPill: Record<SearchPill, TxKey> = {
  ALL: 'common.all',
  PEOPLE: 'discoverScreen.people',
  EVENTS: 'discoverScreen.events',
  COMMUNITIES: 'discoverScreen.communities',
  MEDIA: 'common.posts',
}

interface DiscoverScreenState {
  discoverScreenStep: DiscoverScreenStep
  setDiscoverScreenStep: Dispatch<SetStateAction<DiscoverScreenStep>>
  /** The recommendations whose full list is open, if any. */
  defaultPageSeeAllOption: SeeAllOption | null
  setDefaultPageSeeAllOption: Dispatch<SetStateAction<SeeAllOption | null>>
  searchText: string
  setSearchText: Dispatch<SetStateAction<string>>
  searchPill: SearchPill
  setSearchPill: Dispatch<SetStateAction<SearchPill>>
}

const nothing = () => {}

/** What the bar and the pages of the screen share. */
export const DiscoverScreenContext = createContext<DiscoverScreenState>({
  discoverScreenStep: 'DEFAULT',
  setDiscoverScreenStep: nothing,
  defaultPageSeeAllOption: null,
  setDefaultPageSeeAllOption: nothing,
  searchText: '',
  setSearchText: nothing,
  searchPill: 'ALL',
  setSearchPill: nothing,
})

export function useDiscoverScreenState(initialSeeAllOption: SeeAllOption | null): DiscoverScreenState {
  const [discoverScreenStep, setDiscoverScreenStep] = useState<DiscoverScreenStep>('DEFAULT')
  const [defaultPageSeeAllOption, setDefaultPageSeeAllOption] = useState(initialSeeAllOption)
  const [searchText, setSearchText] = useState('')
  const [searchPill, setSearchPill] = useState<SearchPill>('ALL')
  return {
    discoverScreenStep,
    setDiscoverScreenStep,
    defaultPageSeeAllOption,
    setDefaultPageSeeAllOption,
    searchText,
    setSearchText,
    searchPill,
    setSearchPill,
  }
}
