import { ObjectTypes } from 'app/api/records/object-types'
import { type IAnyModelType, type Instance, types } from 'mobx-state-tree'
import { safeNumber, safeServerDate } from '../helpers/fields'
import { EngagementDataModel } from './engagement-data'
import { TextEntitiesModel } from './text-with-entities'

export const CommentorModel = types.model('Commentor', {
  user_id: types.maybe(types.string),
  /** Set when a community commented. */
  community_id: types.maybe(types.string),
  name: types.string,
  imgUrl: types.maybeNull(types.string),
  verified: safeNumber(),
})

const CommentFieldsModel = types.model('Comment', {
  id: types.identifier,
  user_id: types.maybeNull(types.string),
  object_type: types.enumeration('object_type', Object.values(ObjectTypes)),
  object_id: types.string,
  parent_comment_id: types.maybeNull(types.string),
  comment: types.string,
  text_entities: types.maybeNull(TextEntitiesModel),
  archived: types.number,
  commentor: CommentorModel,
  totalApplause: types.number,
  userApplause: types.number,
  /** 1 on the object itself, 2 for a reply. */
  depth: types.number,
  created_at: safeServerDate(),
  disableReply: types.maybe(types.boolean),
  /** The idempotency key that the comment was sent with. */
  key: types.maybe(types.string),
  engagementData: EngagementDataModel,
})

export interface Comment extends Instance<typeof CommentFieldsModel> {
  replies: Comment[]
}

/** A comment, with the replies to it. */
export const CommentModel = CommentFieldsModel.props({
  replies: types.array(types.late((): IAnyModelType => CommentModel)),
})
