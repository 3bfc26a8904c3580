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
  /** Ends an upload. */
  signal?: AbortSignal
}

export interface Answer {
  status: number
  /** Parsed, where it is JSON. */
  data?: unknown
  /** By the server's clock. Browsers hide it from pages of another origin. */
  date?: string | null
}

/** Rejects with a `TransportError` when there is no answer, or none with success. */
export type Transport = (exchange: Exchange) => Promise<Answer>

export interface TransportError {
  code?: string
  response?: Answer
}
