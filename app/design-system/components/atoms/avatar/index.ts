export * from './avatar'
export * from './avatars'
export type { OnlineStatus } from './presence-dot'
