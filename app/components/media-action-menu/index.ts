export { ActivityActionMenu } from './activity-action-menu'
export { MediaActionMenu } from './media-action-menu'
