import { useNavigation } from '@react-navigation/native'
import { Text } from 'app/components/text'
import type { LegalDocument } from 'app/config/links'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import type { TxKey } from 'app/i18n/translate'
import { goToLegalDocument } from 'app/navigators/go-to'
import { palette } from 'app/theme'
import { StyleSheet, View } from 'react-native'

interface TermPolicyProps {
  isRegistering?: boolean
  /** Leaves the documents closed. */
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
      {link('OurTerms', 'WelcomeScreen.ourTerms', 'termsOfService')}
      <Text preset="footer" tx="common.and" color={palette.black} />
      {link('PrivacyPolicy', 'common.privacyPolicy', 'privacyPolicy')}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 3 },
})
