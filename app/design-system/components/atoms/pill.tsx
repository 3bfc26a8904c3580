import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Icon, type IconKey } from './icon'
import { PressableOpacity } from './pressable-opacity'
import { Text, type TextProps } from './text'

export type PillProps = Pick<TextProps, 'text' | 'tx' | 'txOptions' | 'fontPreset'> & {
  active?: boolean
  showXIconOnSelected?: boolean
  rightActiveIcon?: IconKey
  pillStyle?: StyleProp<ViewStyle>
  activePillStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  activeTextStyle?: StyleProp<TextStyle>
  leftAccessory?: ReactNode
  rightAccessory?: ReactNode
  onPress?: () => void
  testID?: string
}

/** A button in a strip of filters. */
export const Pill = ({
  active = false,
  showXIconOnSelected = true,
  rightActiveIcon = 'loneX',
  fontPreset = 'SUBBODY_MEDIUM',
  pillStyle,
  activePillStyle,
  textStyle,
  activeTextStyle,
  leftAccessory,
  rightAccessory,
  onPress,
  testID,
  ...label
}: PillProps) => (
  <View style={[styles.pill, active && styles.activePill, pillStyle, active && activePillStyle]}>
    <PressableOpacity style={styles.press} onPress={onPress} testID={testID} aria-selected={active}>
      {leftAccessory}
      <Text
        {...label}
        fontPreset={fontPreset}
        numberOfLines={1}
        color={active ? 'white' : 'black'}
        style={[textStyle, active && activeTextStyle]}
      />
      {rightAccessory}
      {active && showXIconOnSelected ? (
        <Icon icon={rightActiveIcon} size={14} color="white" containerStyle={styles.icon} />
      ) : null}
    </PressableOpacity>
  </View>
)

const styles = StyleSheet.create({
  pill: { borderRadius: 200, backgroundColor: palette.white, ...DROP_SHADOW_STYLE },
  activePill: { backgroundColor: palette.black },
  press: {
    borderRadius: 200,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(8),
  },
  icon: { marginLeft: moderateScale(10) },
})
