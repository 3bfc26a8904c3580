import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { BlurModalBox } from '../../molecules/blur-modal-box'
import { Button } from '../button'
import { Text } from '../text'
import { TooltipButton } from './tooltip-button'

const Box = ({ name, lines, title }: { name: string; lines: number; title?: string }) => {
  const [isVisible, setIsVisible] = useState(false)
  const close = () => setIsVisible(false)
  return (
    <>
      <Button preset="round_small" theme="secondary" text={name} onPress={() => setIsVisible(true)} />
      <BlurModalBox isVisible={isVisible} closeOnPress={close} titleText={title}>
        <Text text={'You are in! We will tell you when the event begins. '.repeat(lines)} textAlign="center" />
        <Button preset="round_small" text="Great" onPress={close} style={{ marginTop: 20 }} />
      </BlurModalBox>
    </>
  )
}

export default () => (
  <>
    <Sample name="Tooltips: to the right, centred, to the left" style={{ paddingTop: 120 }} row>
      <TooltipButton tx="eventResults.tieTooltip" horizontalPosition="RIGHT" size={16} />
      <TooltipButton text="Below" verticalPosition="BOTTOM" size={16} containerStyle={{ marginLeft: 140 }} />
      <TooltipButton
        tx="eventResults.tieTooltip"
        horizontalPosition="LEFT"
        size={16}
        containerStyle={{ marginLeft: 'auto' }}
      />
    </Sample>
    <Sample name="Modal boxes" style={{ paddingTop: 60, alignItems: 'flex-start' }}>
      <Box name="Short" lines={1} title="Hooray!" />
      <Box name="Long, no title" lines={40} />
    </Sample>
  </>
)
