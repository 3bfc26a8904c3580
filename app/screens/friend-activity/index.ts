export { FriendActivityItem } from './friend-activity-item'
export { FriendActivityMenu } from './friend-activity-menu'
