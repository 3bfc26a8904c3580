import { isRecord } from 'app/utils/is-record'

interface Clip {
  startSeconds?: number | null
  endSeconds?: number | null
}

/** In seconds of the whole video. */
interface PlayerState {
  duration: number
  currentTime: number
}

type PageMessage =
  { kind: 'onYouTubeIframeAPIReady' | 'onPlayerReady' | 'error' | 'other' } | ({ kind: 'playerState' } & PlayerState)

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value)

/** The site expects the address as it is, without percent-encoding. */
export function youTubePageUrl(site: string, embedUrl: string, { startSeconds, endSeconds }: Clip) {
  const start = isNumber(startSeconds) ? `&startSec=${startSeconds}` : ''
  const end = isNumber(endSeconds) ? `&endSec=${endSeconds}` : ''
  return `${site}/youtubeIFrame.html?embedUrl=${embedUrl}${start}${end}`
}

export function readMessage(text: string): PageMessage {
  const { messageType, data } = parseRecord(text)
  if (messageType === 'error') return { kind: 'error' }
  if (!isRecord(data)) return { kind: 'other' }
  if (messageType === 'event' && (data.eventType === 'onYouTubeIframeAPIReady' || data.eventType === 'onPlayerReady'))
    return { kind: data.eventType }
  const { duration, currentTime } = isRecord(data.playerState) ? data.playerState : {}
  if (messageType === 'playerState' && isNumber(duration) && isNumber(currentTime))
    return { kind: 'playerState', duration, currentTime }
  return { kind: 'other' }
}

/** Empty unless the text is a JSON object. */
export function parseRecord(text: string): Record<string, unknown> {
  try {
    const message: unknown = JSON.parse(text)
    return isRecord(message) ? message : {}
  } catch {
    return {}
  }
}

/** Position and duration within the clip. */
export function clipProgress({ duration, currentTime }: PlayerState, { startSeconds, endSeconds }: Clip) {
  const start = startSeconds ?? 0
  const length = (endSeconds ?? duration) - start
  return { currentTime: currentTime - start, seekableDuration: length, playableDuration: length }
}
