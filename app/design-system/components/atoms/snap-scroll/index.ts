export { SnapScroll } from './snap-scroll'
