import { when } from 'mobx'

/** After a change between two people is made: until the friends' data shows it, but not for ever. */
export const untilShown = (isShown: () => boolean) => when(isShown, { timeout: 3000 }).catch(() => {})
