export { type Action, ActionMenu, type ActionMenuProps } from './action-menu'
