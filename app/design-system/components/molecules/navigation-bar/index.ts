export * from './accessories'
export * from './constants'
export * from './navigation-bar'
export type { NavBarPreset } from './slot'
