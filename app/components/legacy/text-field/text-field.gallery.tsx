import { themePalette } from 'app/theme'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { TextField } from './text-field'

export default () => {
  const [text, setText] = useState('')
  const [isShown, setIsShown] = useState(false)
  return (
    <Sample name="Plain; with a label; round with icons; shows the password while the eye is held" style={{ gap: 16 }}>
      <TextField value={text} onChangeText={setText} placeholderTx="common.search" />
      <TextField value={text} onChangeText={setText} label="Name" style={{ borderBottomWidth: 1 }} />
      <TextField
        preset="round"
        leftIcon="discover"
        placeholder="Search"
        placeholderTextColor={themePalette.lightGrey}
      />
      <TextField
        preset="round"
        accessibilityLabel="Password"
        defaultValue="open sesame"
        secureTextEntry={!isShown}
        rightIcon="passwordEye"
        rightIconTouchStart={() => setIsShown(true)}
        rightIconTouchEnd={() => setIsShown(false)}
      />
    </Sample>
  )
}
