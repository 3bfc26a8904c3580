import { type ColorKey, TolvaColorFromKey } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import type { ComponentProps } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

type Layout = Pick<
  ViewStyle,
  'flex' | 'flexGrow' | 'flexShrink' | 'alignItems' | 'justifyContent' | 'flexDirection' | 'flexWrap' | 'alignSelf'
>

export type FlexViewProps = ComponentProps<typeof View> &
  Layout & {
    backgroundColor?: ColorKey
    absoluteFill?: boolean
    /** Centres the children on both axes. */
    centerAll?: boolean
  }

/** A flexbox container; a row by default. */
export function FlexView({
  flex,
  flexGrow,
  flexShrink,
  alignItems,
  justifyContent,
  flexDirection = 'row',
  flexWrap,
  alignSelf,
  backgroundColor,
  absoluteFill,
  centerAll,
  style,
  ...props
}: FlexViewProps) {
  const layout: ViewStyle = {
    flex: flex || undefined,
    flexGrow: flexGrow || undefined,
    flexShrink: flexShrink || undefined,
    alignItems: alignItems ?? (centerAll ? 'center' : undefined),
    justifyContent: justifyContent ?? (centerAll ? 'center' : undefined),
    flexDirection,
    flexWrap,
    alignSelf,
    backgroundColor: backgroundColor && TolvaColorFromKey(backgroundColor),
  }
  return <View {...props} style={[sharedStyle(layout), absoluteFill && StyleSheet.absoluteFill, style]} />
}
