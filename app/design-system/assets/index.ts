export { default as trophy } from './trophy.png'
export { default as trophyBg } from './trophyBg.png'
export { default as unpublishedBanner } from './unpublishedBanner.png'
export * from './verification-mascot'
