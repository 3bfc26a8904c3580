import { Sample } from 'gallery/sample'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { FormLabel, FormTextCell, FormTextField, FormToggleField } from '.'

const next = { width: 14, height: 14, transform: [{ rotate: '180deg' }] }

export default () => {
  const [isOn, setIsOn] = useState(true)
  const second = useRef<TextInput>(null)
  return (
    <>
      <Sample name="Return goes on to the second" style={{ gap: 0 }}>
        <FormTextField placeholder="First name" nextField={second} />
        <FormTextField placeholder="Last name" forwardedRef={second} />
      </Sample>
      <Sample name="Leads on; can’t be changed; switches, the first wherever it is pressed, the last disabled">
        <FormTextCell text="Ana's Lobby" rightIcon="back" rightIconStyle={next} onPress={() => {}} />
        <FormTextCell text="A name so long that it does not fit beside the lock" rightIcon="lockInCircle" disabled />
        <FormLabel text="Add custom name to your lobby" />
        <FormToggleField text="Make Lobby Private" value={isOn} onChange={setIsOn} tapCellToSwitch />
        <FormToggleField text="Members Can Invite" value={isOn} onChange={setIsOn} />
        <FormToggleField text="Can Request to Join" value disabled />
      </Sample>
    </>
  )
}
