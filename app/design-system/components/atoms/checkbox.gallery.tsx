import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { TextCheckbox } from '../molecules/text-checkbox'
import { Checkbox } from './checkbox'

export default () => {
  const [checked, setChecked] = useState(true)
  return (
    <>
      <Sample name="Live; checked; not; disabled; leaving presses to others; own colours" row style={{ gap: 30 }}>
        <Checkbox checked={checked} onChange={setChecked} accessibilityLabel="Live" />
        <Checkbox checked accessibilityLabel="Checked" />
        <Checkbox accessibilityLabel="Not checked" />
        <Checkbox checked disabled accessibilityLabel="Disabled" />
        <Checkbox checked handleTouches={false} />
        <Checkbox
          checked
          checkedColor="#5798FF"
          checkedBorderColor="#5798FF"
          checkIcon="minus"
          accessibilityLabel="Own colours"
        />
      </Sample>
      <Sample name="With a label">
        <TextCheckbox checked={checked} onChange={setChecked} text="I agree to the rules of this event" />
        <TextCheckbox
          onChange={setChecked}
          text="I have read that my team can't change any more once the event has begun, and that rewards go to its leader"
        />
        <TextCheckbox checked disabled onChange={setChecked} text="Can't be changed" />
      </Sample>
    </>
  )
}
