import { type TextOrTx, txOrTextToText } from 'app/i18n/translate'
import { Pressable } from 'app/platform/touch/pressable'
import type { ColorKey } from 'app/theme/design-system'
import type { FontFamily, FontPreset, FontSize } from 'app/theme/typography'
import { type ReactNode, useState } from 'react'
import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { FlexView } from '../flex-view'
import { Icon, type IconKey } from '../icon'
import { Text } from '../text'
import { Collapsible } from './collapsible'
import { styles } from './collapsible-cell.styles'

type CollapsibleCellProps = TextOrTx & {
  fontPreset?: FontPreset
  fontFamily?: FontFamily
  fontSize?: FontSize
  textColor?: ColorKey
  textStyle?: StyleProp<TextStyle>
  headerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  /** Each spacer takes free width at its position in the header. */
  textLeftSpacer?: boolean
  textRightSpacer?: boolean
  iconRightSpacer?: boolean
  rightComponent?: ReactNode
  iconPosition?: 'left' | 'right'
  collapsedIcon?: IconKey
  expandedIcon?: IconKey
  iconColor?: ColorKey
  iconSize?: number
  iconStyle?: StyleProp<ImageStyle>
  /** The initial state; the cell is uncontrolled. */
  isCollapsed?: boolean
  /** The header can't be pressed: the body keeps its initial state. */
  disableCollapse?: boolean
  testID?: string
  /** A new key remounts the body. */
  collapsibleKey?: string
  /** Remounts the body whenever its height changes. */
  variableHeight?: boolean
  children?: ReactNode
}

/** A section whose header expands and collapses its body. */
export function CollapsibleCell({
  fontPreset,
  fontFamily = 'medium',
  fontSize = 'body',
  textColor = 'black',
  textStyle,
  headerStyle,
  style,
  textLeftSpacer = false,
  textRightSpacer = true,
  iconRightSpacer = false,
  rightComponent,
  iconPosition = 'right',
  collapsedIcon = 'sortDownSolid',
  expandedIcon = 'sortUpSolid',
  iconColor = 'black',
  iconSize = 18,
  iconStyle,
  isCollapsed = true,
  disableCollapse = false,
  testID,
  collapsibleKey = '',
  variableHeight = false,
  children,
  ...title
}: CollapsibleCellProps) {
  const [collapsed, setCollapsed] = useState(isCollapsed)
  const [height, setHeight] = useState(0)

  const part = (name: string) => testID && testID + name
  const icon = (side: 'left' | 'right') =>
    iconPosition === side && !disableCollapse ? (
      <Icon
        icon={collapsed ? collapsedIcon : expandedIcon}
        color={iconColor}
        size={iconSize}
        style={[side === 'left' ? styles.leftIcon : styles.rightIcon, iconStyle]}
      />
    ) : null

  return (
    <View testID={part('.view')} style={[styles.cell, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={txOrTextToText(title)} // leaves out `rightComponent`
        testID={part('.pressable')}
        aria-expanded={!collapsed}
        disabled={disableCollapse}
        onPress={() => setCollapsed(!collapsed)}
        style={[styles.header, headerStyle]}
      >
        {icon('left')}
        {textLeftSpacer ? <View style={styles.spacer} /> : null}
        <Text
          {...title}
          {...{ fontPreset, fontFamily, fontSize }}
          color={textColor}
          style={[styles.title, textStyle]}
          testID={part('.pressable.text')}
        />
        {textRightSpacer ? <View style={styles.spacer} /> : null}
        {rightComponent}
        {icon('right')}
        {iconRightSpacer ? <View style={styles.spacer} /> : null}
      </Pressable>
      <FlexView style={styles.body}>
        <Collapsible
          key={`collapsible-${collapsibleKey}-${variableHeight ? height : 0}`}
          collapsed={collapsed}
          onHeight={setHeight}
        >
          {children}
        </Collapsible>
      </FlexView>
    </View>
  )
}
