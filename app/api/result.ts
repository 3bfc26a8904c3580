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
  /** The change was sent more than once: an earlier attempt may have succeeded. */
  isRepeated?: true
  message?: string
  code?: string
}

/** The result of every endpoint: the payload, or a failure. Endpoints never throw. */
export type Result<Payload = unknown> = ({ kind: 'ok' } & Payload) | Problem

/** The object is gone or not accessible: screens show "not found" instead of an error. */
export const isNotFound = (result: { kind: string; code?: string }) =>
  ['unauthorized', 'not-found', 'forbidden'].includes(result.kind) ||
  ['Gone', 'NotAuthorized'].includes(result.code ?? '')

/** No response from the server, or a faulty one. A retry may succeed. */
export const isUnanswered = (result: { kind: string; temporary?: boolean }) =>
  Boolean(result.temporary) || result.kind === 'server' || result.kind === 'bad-data'

/** Combines the results of requests for parts of one list: a part that failed to load mustn't look empty. */
export const firstFailure = <R extends { kind: string }>(results: (R | undefined)[]) =>
  results.find((result) => result && !['ok', 'stale'].includes(result.kind)) ?? results[0]
