import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Button } from '../atoms/button'
import { FlexView } from '../atoms/flex-view'
import { Text } from '../atoms/text'
import { StepScrollView } from './step-scroll-view'

const Steps = () => {
  const [step, setStep] = useState(1)
  return (
    <StepScrollView
      currentFrame={step}
      frames={['Your name', 'Your games', 'Your friends'].map((title, place) => (
        <FlexView key={title} flexDirection="column" flex={1} centerAll style={{ gap: 20 }}>
          <Text text={title} fontPreset="HEADING_BOLD" />
          <FlexView style={{ gap: 12 }}>
            <Button
              preset="cta_small"
              theme="secondary"
              text="Back"
              disabled={place === 0}
              onPress={() => setStep(place - 1)}
            />
            <Button preset="cta_small" text="Next" disabled={place === 2} onPress={() => setStep(place + 1)} />
          </FlexView>
        </FlexView>
      ))}
    />
  )
}

export default () => (
  <Sample name="Starts at the second step; moves by its buttons alone" height={260}>
    <Steps />
  </Sample>
)
