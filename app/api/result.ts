export type ProblemKind =
  | 'cannot-connect'
  | 'timeout'
  | 'server'
  | 'unknown'
  | 'bad-request'
  | 'unauthorized'
  | 'forbidden'
  | 'not-found'
  | 'conflict'
  | 'content-too-large'
  | 'rejected'
  | 'unknown-error'
  | 'bad-data'

export interface Problem {
  kind: ProblemKind
  /** A retry may succeed. */
  temporary?: true
  /** Of a change that was sent twice: the first one may have been made. */
  isRepeated?: true
  message?: string
  code?: string
}

/** The result of every endpoint: the payload, or a failure. It never throws. */
export type Result<Payload = unknown> = ({ kind: 'ok' } & Payload) | Problem

/** The object is gone or not accessible: screens show "not found" instead of an error. */
export const isNotFound = (result: { kind: string; code?: string }) =>
  ['unauthorized', 'not-found', 'forbidden'].includes(result.kind) ||
  ['Gone', 'NotAuthorized'].includes(result.code ?? '')

/** No answer from the server, or a server error. A retry may succeed. */
export const isUnanswered = (result: { kind: string; temporary?: boolean }) =>
  Boolean(result.temporary) || result.kind === 'server' || result.kind === 'bad-data'

/** Of the requests for the parts of one list: a part that failed to load mustn't look like an empty one. */
export const firstFailure = <R extends { kind: string }>(results: (R | undefined)[]) =>
  results.find((result) => result && !['ok', 'stale'].includes(result.kind)) ?? results[0]
