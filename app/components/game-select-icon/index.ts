export { checkMark, pendingMark, removeMark, tempGameIcon } from './assets'
export { GameSelectIcon, type GameSelectIconProps } from './game-select-icon'
