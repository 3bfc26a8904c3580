import { holdOpen } from 'app/platform/lifecycle/hold-open'
import { reaction } from 'mobx'

/**
 * For stores: holds the app open while something would be lost, such as a call. With `delayUpdate`, browsers don't ask
 * before they close the page. Returns the function that stops it.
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
