export { ScrollContentContainer } from './scroll-content-container'
