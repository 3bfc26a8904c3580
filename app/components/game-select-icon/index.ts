export { checkMark, pendingMark, removeMark, tempGameIcon } from './assets'
export { GameSelectIcon } from './game-select-icon'
