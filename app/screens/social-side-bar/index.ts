export * from './social-side-bar'
