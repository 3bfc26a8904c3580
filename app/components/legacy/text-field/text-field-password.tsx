import { useState } from 'react'
import { TextField, type TextFieldProps } from './text-field'

/** Shows the password while the eye is held. */
export function TextFieldPassword(props: TextFieldProps) {
  const [isShown, setIsShown] = useState(false)
  return (
    <TextField
      preset="round"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="current-password"
      {...props}
      secureTextEntry={!isShown}
      rightIcon="passwordEye"
      rightIconTouchStart={() => setIsShown(true)}
      rightIconTouchEnd={() => setIsShown(false)}
    />
  )
}
