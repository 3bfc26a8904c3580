export * from './info-banner'
