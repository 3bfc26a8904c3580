export { VirtualizedList } from './virtualized-list'
