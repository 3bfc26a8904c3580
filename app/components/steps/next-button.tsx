import { Button, type ButtonProps } from 'app/design-system/components/atoms/button'
import { View } from 'react-native'

type Props = Pick<ButtonProps, 'disabled' | 'loading' | 'onPress'> & {
  tx?: ButtonProps['tx']
  accessibilityLabel?: string
}

/** Leads on from a step. */
export const NextButton = ({ tx = 'common.next', accessibilityLabel: label, disabled = false, ...props }: Props) => (
  <View accessibilityLabel={label && `${label}.Enabled.${!disabled}`}>
    <Button {...props} tx={tx} disabled={disabled} fontFamily="medium" fontSize="small" />
  </View>
)
