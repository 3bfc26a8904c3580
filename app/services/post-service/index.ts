export { postSuccessNavigationFunc, showNewPost } from './after-posting'
export { type PostDraft, type PostTags, postMedia, type UntaggedPost, updateMedia } from './post-service'
