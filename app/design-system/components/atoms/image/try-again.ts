import { onReturn } from 'app/platform/lifecycle/app-return'

const SECOND_TRY_MILLIS = 5000

const waiting = new Set<() => void>()

function loadWaiting() {
  const loads = [...waiting]
  waiting.clear()
  for (const load of loads) load()
}

onReturn(() => {
  loadWaiting()
  setTimeout(loadWaiting, SECOND_TRY_MILLIS) // a picture that was loading may fail only after the return
})

/**
 * Calls `load` once when the network or the app returns, because views don't retry a failed picture. Call the returned
 * function when the picture is gone. One listener serves all pictures.
 */
export function tryAgain(load: () => void) {
  waiting.add(load)
  return () => {
    waiting.delete(load)
  }
}
