export { FilterItemLayout } from './filter-item-layout'
