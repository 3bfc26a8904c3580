export { TooltipButton } from './tooltip-button'
export { getTooltipContainerStyle } from './tooltip-button.styles'
