import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { LabeledSwitch } from '../labeled-switch'
import { RadioButton } from '../radio-button'
import { Switch } from '../switch'
import { Checkbox } from './checkbox'

const LONG = 'I have read that my team can’t change any more once the event has begun, and that it counts'

export default () => {
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Sample name="Live; one line; several; only shown">
        <Checkbox value={isOn} onToggle={setIsOn} text="Remember me" />
        <Checkbox value={isOn} onToggle={setIsOn} text={LONG} />
        <Checkbox value={isOn} onToggle={setIsOn} text={LONG} multiline />
        <Checkbox value tx="common.done" />
      </Sample>
      <Sample name="Switches: live, off, disabled, own colours" row style={{ gap: 16 }}>
        <Switch value={isOn} onToggle={setIsOn} accessibilityLabel="Remember me" />
        <Switch onToggle={() => {}} accessibilityLabel="Its owner ignores it" />
        <Switch value disabled accessibilityLabel="Disabled" />
        <Switch
          value={isOn}
          onToggle={setIsOn}
          accessibilityLabel="Coloured"
          trackOnStyle={{ backgroundColor: '#3c68ae' }}
        />
      </Sample>
      <LabeledSwitch label="Voice chat" value={isOn} onToggle={setIsOn} />
      <Sample name="Radio buttons" row style={{ gap: 16 }}>
        <RadioButton value={isOn} onValueChange={setIsOn} accessibilityLabel="Yes" />
        <RadioButton value={!isOn} onValueChange={(value) => setIsOn(!value)} accessibilityLabel="No" />
        <RadioButton disabled accessibilityLabel="Disabled" />
      </Sample>
    </>
  )
}
