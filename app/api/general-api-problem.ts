import type { Problem, ProblemKind } from './result'
import type { TransportError } from './transport.types'

const kindByStatus: Record<number, ProblemKind> = {
  400: 'bad-request',
  401: 'unauthorized',
  403: 'forbidden',
  404: 'not-found',
  409: 'conflict',
  413: 'content-too-large',
}

export function getGeneralApiProblem({ code, response }: TransportError): Problem {
  if (code === 'ERR_CANCELED') return { kind: 'unknown-error' }
  if (!response) {
    if (code === 'ECONNABORTED' || code === 'ETIMEDOUT') return { kind: 'timeout', temporary: true }
    if (code === 'ERR_NETWORK') return { kind: 'cannot-connect', temporary: true }
    return { kind: 'unknown', temporary: true }
  }
  const { status } = response
  const said = (response.data ?? {}) as { message?: string; code?: string }
  const kind = kindByStatus[status]
  if (kind) return { kind, message: said.message, code: said.code }
  if (status >= 400 && status < 500) return { kind: 'rejected', code: said.code }
  if (status >= 500 && status < 600) return { kind: 'server' }
  return { kind: 'unknown', temporary: true }
}
