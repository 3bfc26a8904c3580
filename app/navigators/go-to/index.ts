import { timing } from 'app/theme'

export * from './comments'
export * from './events'
export * from './home'
export * from './matches'
export * from './pages'
export * from './settings'

/** Gives a sheet that is closing, or a part of it, time to leave. */
export const waitForSheet = (then: () => void) => {
  setTimeout(then, timing.quick)
}

/** Gives the page that is coming or going time to settle. What follows must test that it is still wanted. */
export const waitForNavAnim = (then: () => void) => {
  setTimeout(then, 750)
}
