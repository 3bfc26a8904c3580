import { Button } from 'app/components/legacy/button'
import { Header } from 'app/components/legacy/header'
import { Screen } from 'app/components/screen'
import type { TxKey } from 'app/i18n/translate'
import { spacing } from 'app/theme'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

interface SignupPageProps {
  onBack?: () => void
  rightTx: TxKey
  onRightPress: () => void
  buttonTx: TxKey
  onPress: () => void
  /** Disables both controls. */
  isDisabled?: boolean
  isBusy?: boolean
  children: ReactNode
}

/** A sign-up step after a password sign-in, with a control at the top right and the main button below. */
export function SignupPage({
  onBack,
  rightTx,
  onRightPress,
  buttonTx,
  onPress,
  isDisabled = false,
  isBusy = false,
  children,
}: SignupPageProps) {
  return (
    <Screen>
      <Header
        leftIcon={onBack && 'back'}
        onLeftPress={onBack}
        rightTx={rightTx}
        onRightPress={onRightPress}
        rightDisabled={isDisabled || isBusy}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
        <Button
          tx={buttonTx}
          disabled={isDisabled || isBusy}
          loading={isBusy}
          onPress={onPress}
          style={styles.button}
        />
      </ScrollView>
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: spacing[4], padding: spacing[6] },
  button: { alignSelf: 'stretch', marginTop: 'auto' },
})
