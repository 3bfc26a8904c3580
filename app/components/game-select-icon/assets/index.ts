export { default as checkMark } from './checkMark.png'
export { default as pendingMark } from './pendingMark.png'
export { default as removeMark } from './remove.png'
export { default as tempGameIcon } from './tempGameIcon.png'
