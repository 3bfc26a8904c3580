import { Sample } from 'gallery/sample'
import { useRef, useState } from 'react'
import { Icon } from '../../atoms/icon'
import { Text } from '../../atoms/text'
import { TextField } from '../text-field'
import { FillInput, GeneralInput, PhoneInput, type PhoneInputHandle } from '.'

const General = (props: Parameters<typeof GeneralInput>[0]) => {
  const [value, setValue] = useState(props.value)
  return <GeneralInput {...props} value={value} onChangeText={setValue} />
}

const Fill = (props: Parameters<typeof FillInput>[0]) => {
  const [value, setValue] = useState(props.value)
  return <FillInput {...props} value={value} onChangeText={setValue} />
}

const Framed = (props: Parameters<typeof TextField>[0]) => {
  const [value, setValue] = useState(props.value)
  return <TextField {...props} value={value} onChangeText={setValue} />
}

const Phone = ({ initialValue }: { initialValue?: string }) => {
  const handle = useRef<PhoneInputHandle>(null)
  const [told, setTold] = useState('')
  return (
    <>
      <PhoneInput
        forwardRef={handle}
        initialValue={initialValue}
        onChangePhoneNumber={(number) => setTold(`${number}, code ${handle.current?.getCountryCode()}`)}
      />
      <Text text={told} fontPreset="TINY_BOOK" color="darkGrey" />
    </>
  )
}

export default () => (
  <>
    <Sample name="GeneralInput: empty, filled, wrong, with an icon, no focus frame, no frame">
      <General placeholderText="Team name" />
      <General accessibilityLabel="Filled" value="The quick brown fox jumps over the lazy dog again and again" />
      <General accessibilityLabel="Wrong" value="taken name" isError />
      <General preset="grey" leftIcon="discover" placeholderTx="common.search" />
      <General placeholderText="Search" showFocusedBorder={false} />
      <General placeholderText="Comment" showBorder={false} preset="grey" />
      <General placeholderText="Several lines" multiline value={'Be kind, gg.\nNo spoilers before Sunday.'} />
    </Sample>
    <Sample name="FillInput: clears while editing, always, otherwise">
      <Fill placeholder="Search by name" value="Mira" />
      <Fill accessibilityLabel="Always" value="Always" clearButtonMode="always" />
      <Fill accessibilityLabel="Unless editing" value="Unless editing" clearButtonMode="unless-editing" />
    </Sample>
    <Sample name="TextField">
      <Framed placeholder="Verification code" />
      <Framed
        accessibilityLabel="With accessories"
        value="With accessories"
        leftAccessory={<Icon icon="discover" size={16} color="grey" />}
        rightAccessory={<Icon icon="check" size={16} color="onlineGreen" />}
      />
    </Sample>
    <Sample name="PhoneInput: of this device's country; of a given one">
      <Phone />
      <Phone initialValue="+44" />
    </Sample>
  </>
)
