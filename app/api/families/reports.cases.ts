import type { Cases } from '../testing/cases'
import type { reports } from './reports'

const report = { category: 'c', sub_category: 's', message: 'm', game_id: 'g', community_id: 'i', rule_id: 'r' }

export const reportsCases: Cases<typeof reports> = {
  reportUser: { args: ['userId', { ...report, other: 1 }], asks: 'POST /report-user/userId', sends: report },
  reportMedia: { args: ['mediaId', { ...report, other: 1 }], asks: 'POST /report-media/mediaId', sends: report },
  reportComment: {
    args: ['commentId', { ...report, other: 1 }],
    asks: 'POST /report-comment/commentId',
    sends: report,
  },
  reportCommunity: {
    args: ['communityId', { ...report, other: 1 }],
    asks: 'POST /report-community/communityId',
    sends: report,
  },
}
