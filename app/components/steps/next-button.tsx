import { Button, type ButtonProps } from 'app/design-system/components/atoms/button'
import { View } from 'react-native'

type Props = Pick<ButtonProps, 'disabled' | 'loading' | 'onPress'> & {
  tx?: ButtonProps['tx']
  testID?: string
}

export const NextButton = ({ tx = 'common.next', testID, disabled = false, ...props }: Props) => (
  <View testID={testID && `${testID}.Enabled.${!disabled}`}>
    <Button {...props} tx={tx} disabled={disabled} fontFamily="medium" fontSize="small" />
  </View>
)
