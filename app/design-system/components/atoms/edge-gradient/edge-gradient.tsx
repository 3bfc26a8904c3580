import type { ReactNode } from 'react'
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { EdgeFade, type EdgeFadeProps } from './edge-fade'

type EdgeGradientProps = EdgeFadeProps & {
  /** Style of the box around content and fade; `style` is the fade's. */
  containerStyle?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  testID?: string
  children?: ReactNode
}

/** Fades its content out towards one edge. */
export const EdgeGradient = ({ containerStyle, onLayout, testID, children, ...fade }: EdgeGradientProps) => (
  <View style={containerStyle} onLayout={onLayout} testID={testID}>
    {children}
    <EdgeFade {...fade} />
  </View>
)
