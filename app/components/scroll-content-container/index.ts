export { ScrollContentContainer, type ScrollContentContainerProps } from './scroll-content-container'
