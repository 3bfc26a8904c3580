import { FooterGradient, type FooterGradientProps } from 'app/design-system/components/atoms/footer-gradient'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { styles } from './sheet-footer.styles'

/** The buttons at the lower edge of a sheet, clear of the system's own bar. */
export const SheetFooter = ({ style, ...footer }: FooterGradientProps) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <FooterGradient {...footer} style={[styles.footer, { paddingBottom: bottom + styles.footer.padding }, style]} />
  )
}
