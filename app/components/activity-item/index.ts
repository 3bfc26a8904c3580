export { ActivityEngagementBar, GenericActivity } from './generic-activity'
export { openerOf } from './opener-of'
