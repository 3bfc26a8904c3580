export * from './avatar'
export * from './avatars'
export { type OnlineStatus, onlineStatusOf } from './presence-dot'
