import type { TxKey } from 'app/i18n/translate'
import { showFailure } from './show-failure'

const words: Record<string, TxKey> = {
  OWN_REPORT: 'reportReview.ownReport',
  RANK_TOO_HIGH: 'reportReview.rankTooHigh',
  NOT_A_MEMBER: 'reportReview.notAMember',
  NEVER_THERE: 'reportReview.neverThere',
  POST_CHANGED: 'reportReview.postChanged',
  USER_DELETED: 'reportReview.authorDeleted',
  'not-found': 'reportReview.alreadySettled',
  forbidden: 'reportReview.notAllowed',
}

/** Tells a community's moderator why a decision failed. */
export const showModerationFailure = (result: Parameters<typeof showFailure>[0]) => showFailure(result, words)
