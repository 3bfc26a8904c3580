import { createContext } from 'react'

/** Starts a lobby with the group's members. */
export const GroupScreenTabContext = createContext(() => {})
