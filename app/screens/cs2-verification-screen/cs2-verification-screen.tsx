import { Screen } from 'app/components/screen'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Button } from 'app/design-system/components/atoms/button'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { TextField } from 'app/design-system/components/molecules/text-field'
import { signOnErrorAlert } from 'app/dialogs/alerts'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { withInAppNotification } from 'app/services/in-app-notification'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CodesHelp } from './codes-help'
import { StepTitle } from './step-title'
import { useVerification } from './use-verification'

const codes: [key: string, placeholderTx: TxKey][] = [
  ['match_token', 'cs2VerificationScreen.matchToken'],
  ['auth_token', 'cs2VerificationScreen.authenticationCode'],
]

/** Connects a Counter-Strike 2 account: the Steam account, then two codes for its matches. */
export const CS2VerificationScreen = withInAppNotification<ScreenProps<'cs2VerificationScreen'>>(
  observer(function CS2VerificationScreen({ navigation, showInAppNotification }) {
    const { gameVerificationStore } = useStores()
    const {
      currentGameAuthorization: account,
      loadingClaimAuthorization,
      clearGameAuthorization,
    } = gameVerificationStore
    const { bottom } = useSafeAreaInsets()
    const { errorTx, isVerifying, clearError, verify } = useVerification(() => {
      showInAppNotification({ messageTx: 'signupAddGamesScreen.gameSuccess', icon: 'circleCheckmark', autoHide: 4 })
      navigation.goBack()
    })
    useEffect(() => () => clearGameAuthorization(), [clearGameAuthorization])

    const isSignedIn = Boolean(account?.gamer_tag)
    const dimmed = !isSignedIn && styles.dimmed
    const isComplete = codes.every(([key]) => account?.data.get(key))
    return (
      <Screen backgroundColor={palette.white}>
        <NavigationBar
          backgroundColor="white"
          leftPreset="back_button"
          promptBeforeGoingBack={isSignedIn}
          titleTx="cs2VerificationScreen.title"
        />
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: bottom + moderateScale(24) }]}
          keyboardShouldPersistTaps="handled"
        >
          <View style={styles.step}>
            <StepTitle number="1." tx="cs2VerificationScreen.signInSteam" />
            <Button
              preset="cta_large"
              theme={isSignedIn ? 'primary_online_green' : 'primary_black'}
              {...(isSignedIn ? { text: account?.gamer_tag ?? '' } : { tx: 'common.steam' })}
              leftComponent={<Icon icon="steam" size={20} color="white" />}
              disabled={isSignedIn}
              dimWhenDisabled={false}
              loading={loadingClaimAuthorization}
              onPress={() => void gameVerificationStore.signInToSteam().catch(signOnErrorAlert)}
              style={styles.wide}
            />
          </View>
          <View style={[styles.step, dimmed]}>
            <StepTitle number="2." tx="cs2VerificationScreen.valveMatchmaking" />
            <Text tx="cs2VerificationScreen.valveMatchmakingDescription" fontPreset="SMALL_BOOK" />
            {codes.map(([key, placeholderTx]) => (
              <TextField
                key={key}
                placeholderTx={placeholderTx}
                value={account?.data.get(key) ?? ''}
                onChangeText={(code) => {
                  account?.updateData(key, code)
                  clearError()
                }}
                editable={isSignedIn}
                autoCapitalize="none"
                autoCorrect={false}
              />
            ))}
            <Button
              preset="cta_large"
              tx="cs2VerificationScreen.verifyAccount"
              disabled={!isSignedIn || !isComplete}
              loading={isVerifying}
              onPress={() => void verify()}
              style={styles.wide}
            />
            {errorTx ? (
              <Announcement role="alert">
                <Text tx={errorTx} fontPreset="TINY_BOLD" color="cherryRed" textAlign="center" />
              </Announcement>
            ) : null}
          </View>
          <CodesHelp style={dimmed} />
        </ScrollView>
      </Screen>
    )
  }),
)

const styles = StyleSheet.create({
  content: { gap: moderateScale(28), paddingHorizontal: moderateScale(20), paddingTop: moderateScale(16) },
  step: { gap: moderateScale(12) },
  dimmed: { opacity: 0.3 },
  wide: { width: '100%', height: moderateScale(44) },
})
