import type { ServerDrivenScreen } from 'app/models/navigation-store/server-driven-screen'
import { createContext, use } from 'react'

/** The page whose state its components share. Empty in posts and cards, which are on no such page. */
export const ServerDrivenScreenContext = createContext<{ screenModel?: ServerDrivenScreen }>({})

export const useScreenState = () => use(ServerDrivenScreenContext).screenModel?.state
