import { txOrTextToText } from 'app/i18n/translate'
import { useTimer } from 'app/utils/use-timer'
import { useState } from 'react'
import { FlexView } from '../flex-view'
import { IconButton, type IconButtonProps } from '../icon-button'
import { Text, type TextProps } from '../text'
import {
  getTooltipContainerStyle,
  styles,
  type TooltipHorizontalPosition,
  type TooltipVerticalPosition,
} from './tooltip-button.styles'

type TooltipButtonProps = Omit<IconButtonProps, 'onPress' | 'children' | 'accessibilityLabel'> &
  Pick<TextProps, 'text' | 'tx' | 'txOptions'> & {
    verticalPosition?: TooltipVerticalPosition
    /** Centred over the icon, or aligned to one side. */
    horizontalPosition?: TooltipHorizontalPosition
    /** Milliseconds until the tooltip hides itself. */
    duration?: number
  }

/** An info icon with a tooltip. */
export function TooltipButton({
  verticalPosition = 'TOP',
  horizontalPosition = 'CENTER',
  icon = 'info',
  size = 12,
  text,
  tx,
  txOptions,
  duration = 7000,
  style,
  containerStyle,
  ...props
}: TooltipButtonProps) {
  const [isVisible, setIsVisible] = useState(false)
  const hiding = useTimer()

  const toggle = () => {
    if (isVisible) hiding.stop()
    else hiding.start(() => setIsVisible(false), duration)
    setIsVisible(!isVisible)
  }

  return (
    <IconButton
      accessibilityLabel={txOrTextToText({ text, tx, txOptions })}
      {...props}
      icon={icon}
      size={size}
      hitSlop={15}
      activeOpacity={1}
      style={[styles.icon, style]}
      containerStyle={[isVisible && { zIndex: 1 }, containerStyle]}
      onPress={toggle}
    >
      {isVisible ? (
        <FlexView style={getTooltipContainerStyle(verticalPosition, horizontalPosition, size)}>
          <Text {...{ text, tx, txOptions }} fontPreset="SUBBODY_BOOK" />
        </FlexView>
      ) : null}
    </IconButton>
  )
}
