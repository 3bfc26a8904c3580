export { MultiSelectList } from './multi-select-list'
