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
  /** Worth trying again as it is. */
  temporary?: true
  message?: string
  code?: string
}

/** What every endpoint answers: the payload, or why there is none. It never throws. */
export type Result<Payload = unknown> = ({ kind: 'ok' } & Payload) | Problem

/** The thing asked for is gone, or not for this user: screens show "not found" in place of an error. */
export const isNotFound = (result: { kind: string; code?: string }) =>
  ['unauthorized', 'not-found', 'forbidden'].includes(result.kind) ||
  ['Gone', 'NotAuthorized'].includes(result.code ?? '')

/** Nothing was refused: the server could not be asked, or failed itself. Trying again may help. */
export const isUnanswered = (result: { kind: string; temporary?: boolean }) =>
  Boolean(result.temporary) || result.kind === 'server'
