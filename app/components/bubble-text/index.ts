export { BubbleText, type BubbleTextProps } from './bubble-text'
