import type { TxKey } from 'app/i18n/translate'
import { type AlertButton, generalErrorAlert, showGeneralAlert } from './alerts'

/** The result of a store action. */
interface Outcome {
  kind: string
  code?: string
}

/** Refusals that any action may receive, by the server's code. */
const refusals: Record<string, TxKey | undefined> = {
  TooManyRequests: 'errors.TooManyRequests',
  MEMBERS_ONLY: 'errors.MEMBERS_ONLY',
  TIMED_OUT: 'errors.TIMED_OUT',
  CANNOT_CHAT: 'errors.CANNOT_CHAT',
  REMOVED_FROM_LOBBY: 'errors.REMOVED_FROM_LOBBY',
  NOT_INVITED: 'errors.NOT_INVITED',
  REQUEST_PENDING: 'errors.REQUEST_PENDING',
  TOO_MANY_STRANGERS: 'errors.TOO_MANY_STRANGERS',
  TOO_MANY_POSTS: 'errors.TOO_MANY_POSTS',
  TOO_MANY_MENTIONS: 'errors.TOO_MANY_MENTIONS',
  PICTURE_TOO_LARGE: 'errors.PICTURE_TOO_LARGE',
  EVENT_TEAM_LOCKED: 'eventTeams.teamLocked',
}

/** The user lost the permission after the page was rendered, so retrying can't help. */
const lostRight = (code = '') =>
  ['NotAuthorized', 'NotAllowed'].includes(code) ? ('reportReview.notAllowed' as const) : undefined

export const getRefusalTx = ({ code }: Outcome) => refusals[code ?? '']

/**
 * Alerts the user that an action failed. Silent for "ok", for a stale response (another user may be signed in by now)
 * and when no request was sent. `words` are the caller's own texts, by the server's code or by kind.
 */
export function showFailure(
  result: Outcome | undefined,
  words: Record<string, TxKey | undefined> = {},
  buttons?: AlertButton[],
) {
  if (!result || result.kind === 'ok' || result.kind === 'stale') return
  const titleTx = words[result.code ?? ''] ?? words[result.kind] ?? getRefusalTx(result) ?? lostRight(result.code)
  if (titleTx) showGeneralAlert({ titleTx, buttons })
  else generalErrorAlert(buttons)
}
