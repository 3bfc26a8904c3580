import { wait } from 'app/utils/wait'
import { InNavigator } from 'gallery/in-navigator'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { CodeForm, NextButton, StepFrame, StepFrames } from '.'

const Steps = () => {
  const [step, setStep] = useState<'START' | 'CODE'>('START')
  return (
    <StepFrames
      step={step}
      onBack={() => setStep('START')}
      frames={{
        START: (
          <StepFrame
            titleTx="WelcomeScreen.pushNotificationTitle"
            textTx="WelcomeScreen.pushNotificationText"
            footer={<NextButton onPress={() => setStep('CODE')} />}
          />
        ),
        CODE: (
          <CodeForm
            titleTx="WelcomeScreen.verifyYourPhoneTitle"
            textTx="WelcomeScreen.verifyYourPhoneText"
            phoneNumber="+44 ***-***-3456"
            buttonTx="common.next"
            submit={() => wait(1000).then(() => 'Every code is wrong here.')}
            resend={() => wait(1000).then(() => ({ kind: 'ok' }))}
            testID="Gallery"
          />
        ),
      }}
    />
  )
}

export default () => (
  <Sample name="Two steps; the code is refused after a second" height={480}>
    <InNavigator>
      <Steps />
    </InNavigator>
  </Sample>
)
