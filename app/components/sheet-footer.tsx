import { FooterGradient, type FooterGradientProps } from 'app/design-system/components/atoms/footer-gradient'
import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The buttons at the bottom of a sheet, above the system's home indicator. */
export const SheetFooter = ({ style, ...footer }: FooterGradientProps) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <FooterGradient {...footer} style={[styles.footer, { paddingBottom: bottom + styles.footer.padding }, style]} />
  )
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[3],
    padding: spacing[4],
  },
})
