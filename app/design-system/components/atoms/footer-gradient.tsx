import { spacing } from 'app/theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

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

const FADE = 30

const styles = StyleSheet.create({
  footer: { paddingTop: spacing[4], paddingBottom: spacing[5] },
  // One more than it fades, or the list would show through where the two meet between pixels.
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, height: FADE + 1, pointerEvents: 'none' },
})
