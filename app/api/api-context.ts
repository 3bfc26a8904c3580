import { createContext, useContext } from 'react'
import type { Api } from './api'

const ApiContext = createContext({} as Api)

export const ApiProvider = ApiContext.Provider

/** The API client, for screens that need no store. */
export const useApi = () => useContext(ApiContext)
