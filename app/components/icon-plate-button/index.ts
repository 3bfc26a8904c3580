export { IconPlateButton, type IconPlateButtonProps } from './icon-plate-button'
