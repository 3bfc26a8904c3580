export { postSuccessNavigationFunc } from './after-posting'
export { postMedia, updateMedia } from './post-service'
