export { ObjectListItem, type ObjectListItemProps } from './object-list-item'
