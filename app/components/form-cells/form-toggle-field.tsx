import { SwitchRow } from 'app/design-system/components/molecules/rows'
import type { StyleProp, TextStyle } from 'react-native'
import { Text, type TextProps } from '../legacy/text'
import { styles } from './form-cells.styles'

type FormToggleFieldProps = Pick<TextProps, 'text' | 'tx' | 'txOptions'> & {
  textStyle?: StyleProp<TextStyle>
  value?: boolean
  onChange?: (value: boolean) => void
  disabled?: boolean
  /** A press anywhere on the row toggles. */
  tapCellToSwitch?: boolean
}

export const FormToggleField = ({
  textStyle,
  value = false,
  onChange,
  disabled = false,
  tapCellToSwitch = false,
  ...label
}: FormToggleFieldProps) => (
  <SwitchRow
    titleText={label.text}
    titleTx={label.tx}
    titleTxOptions={label.txOptions}
    middleComponent={<Text preset="text" size={20} {...label} style={[styles.text, textStyle]} />}
    containerStyle={styles.cell}
    value={value}
    onChange={onChange}
    disabled={disabled}
    disableTouches={tapCellToSwitch}
    onPress={tapCellToSwitch && !disabled ? () => onChange?.(!value) : undefined}
  />
)
