export * from './comments'
export * from './events'
export * from './home'
export * from './join-community'
export * from './matches'
export * from './pages'
export * from './settings'

/** Runs `then` after a page transition. The callback must check that it is still wanted. */
export const waitForNavAnim = (then: () => void) => {
  setTimeout(then, 750)
}
