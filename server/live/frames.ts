/** Long messages are split: first the number of frames, then the frames. A lone "0" is a keep-alive. */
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
