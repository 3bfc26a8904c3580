import type { ServerDrivenScreen } from 'app/models/navigation-store/server-driven-screen'
import { createContext, use } from 'react'

/** The page that shares its state with the components on it. Posts and cards have none. */
export const ServerDrivenScreenContext = createContext<{ screenModel?: ServerDrivenScreen }>({})

export const useScreenState = () => use(ServerDrivenScreenContext).screenModel?.state
