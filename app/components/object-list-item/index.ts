export { type ListObject, ObjectListItem, type ObjectListItemProps } from './object-list-item'
