import type { TxKey } from 'app/i18n/translate'
import { tellFailure } from './tell-failure'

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

/** Why a decision of a community's staff didn't count. */
export const tellModerationFailure = (result: Parameters<typeof tellFailure>[0]) => tellFailure(result, words)
