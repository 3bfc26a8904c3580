import type { Report } from 'app/api/records/community-settings'
import type { Http } from '../http'
import { path } from '../path'

const reported = ({ category, sub_category, message, game_id, community_id, rule_id }: Report) => ({
  category,
  sub_category,
  message,
  game_id,
  community_id,
  rule_id,
})

export const reports = ({ post }: Http) => ({
  reportUser: (userId: string, report: Report) => post(path`/report-user/${userId}`, reported(report)),
  reportMedia: (mediaId: string, report: Report) => post(path`/report-media/${mediaId}`, reported(report)),
  reportComment: (commentId: string, report: Report) => post(path`/report-comment/${commentId}`, reported(report)),
  reportCommunity: (communityId: string, report: Report) =>
    post(path`/report-community/${communityId}`, reported(report)),
})
