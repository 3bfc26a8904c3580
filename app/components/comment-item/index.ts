export { CommentItem } from './comment-item'
export { getIndentForDepth } from './comment-layout'
