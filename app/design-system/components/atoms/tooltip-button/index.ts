export { TooltipButton, type TooltipButtonProps } from './tooltip-button'
export { getTooltipContainerStyle } from './tooltip-button.styles'
