/** Limits each message of a socket, since parsing one blocks all other requests. */
export const LONGEST_MESSAGE = 1024 * 1024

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
    if (pieces.length > LONGEST_MESSAGE) throw new Error('Too long')
    missing = Math.max(0, missing - 1)
    if (missing) return
    const message = pieces
    pieces = ''
    receive(message)
  }
}
