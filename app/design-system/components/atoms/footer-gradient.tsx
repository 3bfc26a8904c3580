import { spacing } from 'app/theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export interface FooterGradientProps {
  style?: StyleProp<ViewStyle>
  /** Colours of the fade above the footer, from top to bottom. */
  colors?: readonly [string, string, ...string[]]
  children?: ReactNode
}

/** A footer with a fade over the list above it. */
export const FooterGradient = ({ style, colors = ['#ffffff00', 'white'], children }: FooterGradientProps) => (
  <View style={[styles.footer, style]}>
    <LinearGradient colors={colors} style={styles.fade} />
    {children}
  </View>
)

const FADE = 30

const styles = StyleSheet.create({
  footer: { paddingTop: spacing[4], paddingBottom: spacing[5] },
  // One point taller than the fade, or the list shows through a subpixel gap.
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, height: FADE + 1, pointerEvents: 'none' },
})
