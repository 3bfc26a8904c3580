export { ReadMoreText, type ReadMoreTextProps } from './read-more-text'
