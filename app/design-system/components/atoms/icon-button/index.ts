export * from './icon-button'
export * from './user-social-icon-button'
