import { createContext, useContext } from 'react'
import type { RootStore } from './root-store'

const RootStoreContext = createContext({} as RootStore)

export const RootStoreProvider = RootStoreContext.Provider

/** All stores by key. The component must be an `observer` to re-render on changes. */
export const useStores = () => useContext(RootStoreContext)
