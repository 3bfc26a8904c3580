export * from './avatar'
export * from './avatars'
export { onlineStatusOf } from './presence-dot'
