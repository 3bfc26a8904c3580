import { Button } from 'app/components/legacy/button'
import { Text } from 'app/components/legacy/text'
import { TextField } from 'app/components/legacy/text-field'
import { Headline } from 'app/design-system/components/atoms/headline'
import { useTask } from 'app/dialogs/use-task'
import { goToHomeTab, goToLegalDocument } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { randomId } from 'app/platform/random-id'
import { themePalette } from 'app/theme'
import { useMemo, useState } from 'react'
import { ScrollView } from 'react-native'
import { styles } from './submit-feedback-screen.styles'

type Props = Pick<ScreenProps<'submitFeedbackScreen'>, 'navigation'> & { category: string }

export function FeedbackForm({ category, navigation }: Props) {
  const { userStore } = useStores()
  const [message, setMessage] = useState('')
  /** Idempotency key: the same text sent twice counts once. */
  const key = useMemo(randomId, [message])
  const { isBusy: isSending, run } = useTask()

  const submit = async () => {
    const isSent = await run(() => userStore.submitFeedback({ category, message }, key))
    if (isSent && navigation.isFocused()) goToHomeTab(navigation)
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
      <Headline isStep>
        <Text preset="header" tx="submitFeedbackScreen.suggestion" txOptions={{ category }} />
      </Headline>
      <TextField
        multiline
        editable={!isSending}
        autoCorrect={false}
        placeholderTx="submitFeedbackScreen.placeholder"
        value={message}
        onChangeText={setMessage}
        style={styles.field}
        inputStyle={styles.text}
      />
      <Text preset="footer" tx="submitFeedbackScreen.whatIsSent" color={themePalette.labelGrey}>
        <Text
          preset="footer"
          tx="common.privacyPolicy"
          color={themePalette.tolvaBlue}
          accessibilityRole="link"
          // Disabled while sending: on return the sent text would still look unsent.
          onPress={isSending ? undefined : () => goToLegalDocument(navigation, 'privacyPolicy')}
        />
      </Text>
      <Button
        tx="submitFeedbackScreen.submit"
        disabled={message.length < 2 || isSending}
        loading={isSending}
        onPress={submit}
      />
    </ScrollView>
  )
}
