import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { styles } from './footer-gradient.styles'

export interface FooterGradientProps {
  style?: StyleProp<ViewStyle>
  /** From the top of the fade to the footer. */
  colors?: readonly [string, string, ...string[]]
  children?: ReactNode
}

/** A footer into which the list above it fades. */
export const FooterGradient = ({ style, colors = ['#ffffff00', 'white'], children }: FooterGradientProps) => (
  <View style={[styles.footer, style]}>
    <LinearGradient colors={colors} style={styles.fade} />
    {children}
  </View>
)
