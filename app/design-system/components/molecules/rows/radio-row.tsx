import { type Prefixed, partProps } from 'app/design-system/prefixed-props'
import { Pressable } from 'app/platform/touch/pressable'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { IconKey } from '../../atoms/icon'
import type { TextProps } from '../../atoms/text'
import { Panel } from '../panel'

type Title = Pick<TextProps, 'text' | 'tx' | 'txOptions'>
type Line = Title & Pick<TextProps, 'fontPreset' | 'color' | 'numberOfLines'>
type IconLook = { size?: number; style?: StyleProp<ImageStyle> }

type RadioSection<Value> = Prefixed<'title' | 'subTitle', Line> & {
  /** Unique within the row. Compared to `selectedValue` by `===`. */
  value: Value
}

type RadioRowProps<Value> = Prefixed<'title', Title> &
  Prefixed<'selectedIcon' | 'unselectedIcon', IconLook> & {
    sections?: readonly RadioSection<Value>[]
    selectedValue?: Value
    onChange: (value: Value) => void
    disableTouches?: boolean
    sectionFontPreset?: TextProps['fontPreset']
    /** 0 for no limit. */
    sectionNumberOfLines?: number
    sectionContainerStyle?: StyleProp<ViewStyle>
    iconPosition?: 'LEFT' | 'RIGHT'
    selectedIcon?: IconKey
    /** Without it, unselected sections have no icon. */
    unselectedIcon?: IconKey
  }

/** A titled group of radio buttons. */
export function RadioRow<Value>(props: RadioRowProps<Value>) {
  const { sections = [], selectedValue, onChange, disableTouches = false, iconPosition = 'RIGHT' } = props
  const { titleText, titleTx, titleTxOptions } = props
  const side = iconPosition === 'LEFT' ? 'left' : 'right'

  const stateIcon = (isChosen: boolean) => {
    const { size, style } = partProps<IconLook>(props, isChosen ? 'selectedIcon' : 'unselectedIcon')
    const icon = isChosen ? (props.selectedIcon ?? 'checkLine') : props.unselectedIcon
    return { [`${side}Icon`]: icon, [`${side}IconSize`]: size, [`${side}IconStyle`]: style }
  }

  return (
    <View accessibilityRole="radiogroup">
      {titleText || titleTx ? (
        <Panel
          {...{ titleText, titleTx, titleTxOptions }}
          titleFontPreset="BODY_MEDIUM"
          containerStyle={[styles.row, styles.header]}
        />
      ) : null}
      {sections.map(({ value, ...texts }) => (
        <Pressable
          key={`${typeof value} ${value}`}
          disabled={disableTouches}
          onPress={() => onChange(value)}
          accessibilityRole="radio"
          aria-checked={value === selectedValue}
        >
          <Panel
            {...texts}
            {...stateIcon(value === selectedValue)}
            titleFontPreset={texts.titleFontPreset ?? props.sectionFontPreset ?? 'CALLOUT_BOOK'}
            titleNumberOfLines={texts.titleNumberOfLines ?? props.sectionNumberOfLines}
            containerStyle={[styles.row, props.sectionContainerStyle]}
          />
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: moderateScale(60), backgroundColor: palette.white },
  header: { borderBottomWidth: 1, borderBottomColor: palette.passiveGrey },
})
