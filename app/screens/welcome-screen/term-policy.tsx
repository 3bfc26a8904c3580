import { useNavigation } from '@react-navigation/native'
import { Text } from 'app/components/legacy/text'
import type { LegalDocument } from 'app/config/links'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { goToLegalDocument } from 'app/go-to'
import type { TxKey } from 'app/i18n/translate'
import { themePalette } from 'app/theme'
import { StyleSheet, View } from 'react-native'

interface TermPolicyProps {
  isRegistering?: boolean
  /** Disables the links to the documents. */
  disabled?: boolean
}

export function TermPolicy({ isRegistering = false, disabled = false }: TermPolicyProps) {
  const navigation = useNavigation()
  const link = (name: string, tx: TxKey, document: LegalDocument) => (
    <View testID={`Welcome.${name}.Link`}>
      <PressableOpacity
        accessibilityRole="link"
        disabled={disabled}
        hitSlop={12}
        onPress={() => goToLegalDocument(navigation, document)}
      >
        <Text preset="footer" tx={tx} color={themePalette.tolvaBlue} />
      </PressableOpacity>
    </View>
  )
  return (
    <View style={styles.row}>
      <Text
        preset="footer"
        tx={isRegistering ? 'WelcomeScreen.byRegisteringYouAgree' : 'WelcomeScreen.continueIfYouAgree'}
        color={themePalette.black}
      />
      {link('OurTerms', 'WelcomeScreen.ourTerms', 'termsOfService')}
      <Text preset="footer" tx="common.and" color={themePalette.black} />
      {link('PrivacyPolicy', 'common.privacyPolicy', 'privacyPolicy')}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 3 },
})
