import { type Prefixed, partProps } from 'app/design-system/prefixed-props'
import { Pressable } from 'app/platform/touch/pressable'
import { dimmedAsOne } from 'app/platform/views/dimmed-as-one'
import { moderateScale } from 'app/theme/scale'
import type { ComponentProps, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FlexText } from '../../atoms/flex-text'
import type { TextProps } from '../../atoms/text'
import { type Slot, SlotContent } from './slot-content'

type PanelText = Pick<
  TextProps,
  'text' | 'tx' | 'txOptions' | 'fontPreset' | 'fontFamily' | 'fontSize' | 'style' | 'numberOfLines' | 'color'
>

export type PanelProps = Prefixed<'title' | 'subTitle', PanelText> &
  Prefixed<'left' | 'right', Slot> & {
    onPress?: () => void
    /** Style of the whole row. */
    containerStyle?: StyleProp<ViewStyle>
    /** Replaces title, subtitle and footer. */
    middleComponent?: ReactNode
    textContainerStyle?: StyleProp<ViewStyle>
    footerComponent?: ReactNode
    accessibilityLabel?: string
  } & Pick<ComponentProps<typeof Pressable>, 'accessibilityRole' | 'aria-selected' | 'aria-checked'>

/** The standard row: left slot, title and subtitle, right slot. */
export function Panel(props: PanelProps) {
  const { onPress, containerStyle, middleComponent, textContainerStyle, footerComponent, accessibilityLabel } = props
  const { accessibilityRole = 'button', 'aria-selected': isSelected, 'aria-checked': isChecked } = props
  const row = { ...dimmedAsOne, accessibilityLabel, style: [styles.row, containerStyle] }
  const content = (
    <>
      <SlotContent {...partProps<Slot>(props, 'left')} style={styles.left} />
      {middleComponent ?? (
        <View style={styles.middle}>
          <View style={[styles.texts, textContainerStyle]}>
            <PanelLine fontSize="callOut" {...partProps<PanelText>(props, 'title')} />
            <PanelLine fontSize="subBody" color="lightGrey" {...partProps<PanelText>(props, 'subTitle')} />
          </View>
          {footerComponent}
        </View>
      )}
      <SlotContent {...partProps<Slot>(props, 'right')} style={styles.right} />
    </>
  )
  if (!onPress) return <View {...row}>{content}</View>
  return (
    <Pressable {...row} {...{ accessibilityRole, onPress }} aria-selected={isSelected} aria-checked={isChecked}>
      {content}
    </Pressable>
  )
}

const PanelLine = (line: PanelText) =>
  line.text || line.tx ? (
    <View style={styles.line}>
      <FlexText fontFamily="book" numberOfLines={1} {...line} />
    </View>
  ) : null

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(9),
  },
  left: { marginRight: moderateScale(10) },
  right: { marginLeft: moderateScale(8) },
  middle: { flexGrow: 1, flexShrink: 1, marginRight: moderateScale(8) },
  texts: { justifyContent: 'center' },
  line: { flexDirection: 'row', width: '100%' },
})
