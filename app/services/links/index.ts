export { DynamicLinkHandler } from './dynamic-link-handler'
export { handleLink } from './handle-link'
