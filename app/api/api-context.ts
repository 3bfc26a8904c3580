import { createContext, useContext } from 'react'
import type { Api } from './api'

const ApiContext = createContext({} as Api)

export const ApiProvider = ApiContext.Provider

/** The app's one server client, for screens that need no store between them and the server. */
export const useApi = () => useContext(ApiContext)
