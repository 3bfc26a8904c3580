import { useNavigation } from '@react-navigation/native'
import { Text } from 'app/components/text'
import { legalPdfUrls } from 'app/config/links'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import type { TxKey } from 'app/i18n/translate'
import { goToPdfViewerScreen } from 'app/navigators/go-to'
import { palette } from 'app/theme'
import { View } from 'react-native'
import { styles } from './term-policy.styles'

interface TermPolicyProps {
  isRegistering?: boolean
  /** Leaves the documents closed. */
  disabled?: boolean
}

export function TermPolicy({ isRegistering = false, disabled = false }: TermPolicyProps) {
  const navigation = useNavigation()
  const link = (name: string, tx: TxKey, HEADER_TX: TxKey, PDF_URL: string) => (
    <View accessibilityLabel={`Welcome.${name}.Link`}>
      <PressableOpacity
        accessibilityRole="link"
        disabled={disabled}
        hitSlop={12}
        onPress={() => goToPdfViewerScreen(navigation, { HEADER_TX, PDF_URL })}
      >
        <Text preset="footer" tx={tx} color={palette.tolvaBlue} />
      </PressableOpacity>
    </View>
  )
  return (
    <View style={styles.row}>
      <Text
        preset="footer"
        tx={isRegistering ? 'WelcomeScreen.byRegisteringYouAgree' : 'WelcomeScreen.continueIfYouAgree'}
        color={palette.black}
      />
      {link('OurTerms', 'WelcomeScreen.ourTerms', 'pdfViewerScreen.termsOfService', legalPdfUrls.termsOfService)}
      <Text preset="footer" tx="common.and" color={palette.black} />
      {link('PrivacyPolicy', 'common.privacyPolicy', 'pdfViewerScreen.privacyPolicy', legalPdfUrls.privacyPolicy)}
    </View>
  )
}
