export { Icon, type IconProps } from './icon'
export { type IconName, icons } from './icons'
