export { GenericMatch } from './generic-match'
export { ITEM_HEIGHT } from './match-cell.styles'
