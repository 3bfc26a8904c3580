import type { Cases } from '../testing/cases'
import type { comments } from './comments'

export const commentsCases: Cases<typeof comments> = {
  fetchComments: [
    { args: ['user-activity', 'objectId'], asks: 'GET /comments/user-activity/objectId', gives: 'comments' },
    { args: ['community-media', 'objectId'], asks: 'GET /comments/user-media/objectId', gives: 'comments' },
  ],
  postComment: [
    {
      args: ['community-media', 'objectId', 'text', [{ type: 'user' }], 'communityId'],
      asks: 'POST /comments/user-media/objectId?asCommunityId=communityId',
      sends: { comment: 'text', text_entities: [{ type: 'user' }] },
      gives: 'comment',
    },
    {
      args: ['event', 'objectId', 'text'],
      asks: 'POST /comments/event/objectId',
      sends: { comment: 'text', text_entities: [] },
      gives: 'comment',
    },
  ],
  editComment: {
    args: ['commentId', 'text', null],
    asks: 'PATCH /comments/commentId',
    sends: { comment: 'text', text_entities: [] },
    gives: 'comment',
  },
  deleteComment: { args: ['commentId'], asks: 'DELETE /comments/commentId' },
  addApplause: [
    {
      args: ['community-media', 'objectId', 7],
      asks: 'POST /applause/user-media/objectId',
      sends: { applause: 7 },
      gives: 'applause',
    },
    { args: ['event', 'objectId'], asks: 'POST /applause/event/objectId', sends: { applause: 1 }, gives: 'applause' },
  ],
  deleteApplause: {
    args: ['community-media', 'objectId'],
    asks: 'DELETE /applause/user-media/objectId',
    gives: 'applause',
  },
  fetchApplause: {
    args: ['community-media', 'objectId'],
    asks: 'GET /applause/user-media/objectId',
    gives: 'applause',
  },
}
