export { ActionMenu, type ActionMenuProps } from './action-menu'
export type { ActionMenuItemType } from './action-menu.types'
