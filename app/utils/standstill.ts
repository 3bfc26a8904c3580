/** Calls back once, as soon as no progress was reported for so long. */
export function watchStandstill(milliseconds: number, onStandstill: () => void) {
  let timer = setTimeout(onStandstill, milliseconds)
  const stop = () => clearTimeout(timer)
  return {
    stop,
    progress() {
      stop()
      timer = setTimeout(onStandstill, milliseconds)
    },
  }
}
