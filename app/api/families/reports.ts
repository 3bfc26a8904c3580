import type { ReportPayload } from 'app/api/records/community-settings'
import type { Http } from '../http'
import { path } from '../path'

const reported = ({ category, sub_category, message, game_id, community_id, rule_id }: ReportPayload) => ({
  category,
  sub_category,
  message,
  game_id,
  community_id,
  rule_id,
})

export const reports = ({ post }: Http) => ({
  reportUser: (userId: string, payload: ReportPayload) => post(path`/report-user/${userId}`, reported(payload)),
  reportMedia: (mediaId: string, payload: ReportPayload) => post(path`/report-media/${mediaId}`, reported(payload)),
  reportComment: (commentId: string, payload: ReportPayload) =>
    post(path`/report-comment/${commentId}`, reported(payload)),
  reportCommunity: (communityId: string, payload: ReportPayload) =>
    post(path`/report-community/${communityId}`, reported(payload)),
})
