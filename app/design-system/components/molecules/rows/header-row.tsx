import { type Prefixed, partProps } from 'app/design-system/prefixed-props'
import { moderateScale } from 'app/theme/scale'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { FlexView } from '../../atoms/flex-view'
import { Text, type TextProps } from '../../atoms/text'

type Title = Pick<TextProps, 'text' | 'tx' | 'txOptions' | 'fontPreset' | 'fontFamily' | 'fontSize' | 'style'>

type HeaderRowProps = Prefixed<'title', Title> & { containerStyle?: StyleProp<ViewStyle> }

/** A section title. */
export const HeaderRow = ({ containerStyle, ...props }: HeaderRowProps) => {
  const { style, ...title } = partProps<Title>(props, 'title')
  return (
    <FlexView alignItems="center" backgroundColor="white" style={[styles.row, containerStyle]}>
      <Text accessibilityRole="header" fontFamily="medium" fontSize="body" {...title} style={[styles.title, style]} />
    </FlexView>
  )
}

const styles = StyleSheet.create({
  row: { padding: moderateScale(20) },
  title: { flexShrink: 1, minWidth: 0 }, // lets a very long word wrap
})
