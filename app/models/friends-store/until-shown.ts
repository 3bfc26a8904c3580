import { when } from 'mobx'

/** After a change between two users: waits until the friends' data shows it, for three seconds at most. */
export const untilShown = (isShown: () => boolean) => when(isShown, { timeout: 3000 }).catch(() => {})
