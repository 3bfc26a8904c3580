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
  setTimeout(loadWaiting, SECOND_TRY_MILLIS) // a picture that was on its way may fail only after the return
})

/**
 * Views give up on a picture that has failed. Loads it once more when the network or the app returns; call what it hands
 * back when the picture is gone. One listener serves all pictures.
 */
export function tryAgain(load: () => void) {
  waiting.add(load)
  return () => {
    waiting.delete(load)
  }
}
