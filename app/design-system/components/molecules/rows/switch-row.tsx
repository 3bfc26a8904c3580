import { txOrTextToText } from 'app/i18n/translate'
import { Reachable } from 'app/platform/accessibility/reachable'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Switch } from 'react-native-gesture-handler'
import { Panel, type PanelProps } from '../panel'

type SwitchRowProps = PanelProps & {
  value?: boolean
  onChange?: (value: boolean) => void
  disabled?: boolean
  /** The switch is display-only; a press on the row toggles it. */
  disableTouches?: boolean
  switchStyle?: StyleProp<ViewStyle>
}

/** react-native-web has a prop of its own for the thumb's colour while on. */
const browserOnly: object = { activeThumbColor: palette.white }

export const SwitchRow = ({
  value,
  onChange,
  disabled,
  disableTouches = false,
  switchStyle,
  containerStyle,
  ...panel
}: SwitchRowProps) => {
  const isRowTheSwitch = disableTouches && !!panel.onPress
  return (
    <Panel
      {...panel}
      {...(isRowTheSwitch && { accessibilityRole: 'switch', 'aria-checked': value })}
      containerStyle={[styles.row, containerStyle]}
      rightComponent={
        <Reachable
          isReachable={!isRowTheSwitch}
          pointerEvents={disableTouches ? 'none' : undefined}
          collapsable={false} // otherwise the native view comes and goes, which interrupts the switch's animation
        >
          <Switch
            value={value}
            accessibilityLabel={txOrTextToText({
              text: panel.titleText,
              tx: panel.titleTx,
              txOptions: panel.titleTxOptions,
            })}
            onValueChange={disableTouches ? undefined : onChange}
            disabled={disabled}
            style={switchStyle}
            trackColor={{ true: palette.toggleGreen, false: palette.lightGreyV2 }}
            thumbColor={palette.white}
            {...browserOnly}
          />
        </Reachable>
      }
    />
  )
}

const styles = StyleSheet.create({
  row: { minHeight: moderateScale(60), backgroundColor: palette.white },
})
