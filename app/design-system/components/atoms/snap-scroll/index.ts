export { SnapScroll, type SnapScrollProps } from './snap-scroll'
