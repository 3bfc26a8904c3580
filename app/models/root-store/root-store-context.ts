import { createContext, useContext } from 'react'
import type { RootStore } from './root-store'

const RootStoreContext = createContext({} as RootStore)

export const RootStoreProvider = RootStoreContext.Provider

/** Every store by its key. The component must be an `observer` to follow what it reads. */
export const useStores = () => useContext(RootStoreContext)
