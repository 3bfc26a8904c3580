export { default as pushNotification } from './pushNotification.png'
export { default as welcomeScreenArtwork } from './welcomeScreenArtwork.png'
