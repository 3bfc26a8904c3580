import { holdOpen } from 'app/platform/lifecycle/hold-open'
import { reaction } from 'mobx'

/**
 * For stores: holds the app open while there is something to lose, as during a call. With `delayUpdate` browsers don't
 * ask. Returns the end.
 */
export function holdWhile(isHeld: () => boolean, hold = holdOpen) {
  let release = () => {}
  const stop = reaction(isHeld, (holds) => {
    release()
    release = holds ? hold() : () => {}
  })
  return () => {
    stop()
    release()
  }
}
