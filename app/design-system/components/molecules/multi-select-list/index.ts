export { MultiSelectList, type MultiSelectListProps } from './multi-select-list'
