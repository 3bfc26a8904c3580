import { createContext } from 'react'

/** The event of the page, and the page's own key: the same event may be open twice. */
export const EventDetailsScreenContext = createContext({ eventId: '', key: '' })
