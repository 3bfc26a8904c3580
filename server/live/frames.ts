/** Long messages come in pieces: their number in a frame of its own, then the pieces. A lone "0" only keeps the line open. */
export function joinFrames(receive: (message: string) => void) {
  let missing = 0
  let pieces = ''
  return (frame: string) => {
    if (!missing && /^\d{1,6}$/.test(frame)) {
      missing = Number(frame)
      return
    }
    pieces += frame
    missing = Math.max(0, missing - 1)
    if (missing) return
    const message = pieces
    pieces = ''
    receive(message)
  }
}
