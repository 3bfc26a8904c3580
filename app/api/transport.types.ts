export interface UploadProgress {
  loaded: number
  total?: number
}

export interface Exchange {
  method: string
  url: string
  /** Undefined ones aren't sent. */
  headers: Record<string, string | undefined>
  /** A record or list is sent as JSON. */
  data?: object
  /** Milliseconds. */
  timeout: number
  onUploadProgress?: (progress: UploadProgress) => void
  /** Cancels an upload. */
  signal?: AbortSignal
}

export interface Answer {
  status: number
  /** Parsed, where it is JSON. */
  data?: unknown
  /** For responses from another origin, browsers hide most headers. */
  header(name: string): string | null | undefined
}

/** Rejects with a `TransportError` if there is no response, or an unsuccessful one. */
export type Transport = (exchange: Exchange) => Promise<Answer>

export interface TransportError {
  code?: string
  response?: Answer
}
