export { ActivityEngagementBar, GenericActivity } from './generic-activity'
