export { color } from './color'
export { palette } from './palette'
export { spacing } from './spacing'
export { timing } from './timing'
