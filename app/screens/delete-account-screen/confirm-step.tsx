import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Button } from 'app/design-system/components/atoms/button'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { GeneralInput, PhoneInput, type PhoneInputHandle } from 'app/design-system/components/molecules/inputs'
import { useTask } from 'app/dialogs/use-task'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { censoredPhoneNumber, parsedPhoneNumber } from 'app/models/user-store/phone-number'
import { onOneLine } from 'app/utils/text'
import { parsePhoneNumberFromString } from 'libphonenumber-js'
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { styles } from './delete-account-screen.styles'
import type { Reason } from './reason-step'

interface ConfirmStepProps {
  reason: Reason
  reasonText: string
  onCancel: () => void
}

/** Deletes the account after the user types its phone number, or the username if it has none. */
export const ConfirmStep = observer(function ConfirmStep({ reason, reasonText, onCancel }: ConfirmStepProps) {
  const { userStore } = useStores()
  const { phone_number, phone_country_code, username } = userStore
  const input = useRef<PhoneInputHandle>(null)
  const [typed, setTyped] = useState('')
  const [errorTx, setErrorTx] = useState<TxKey>()
  const { isBusy, run } = useTask()
  const phone = phone_number ? parsePhoneNumberFromString(typed, 'US') : undefined
  const isComplete = phone_number ? Boolean(phone?.isValid()) : Boolean(typed)

  const change = (text: string) => {
    setTyped(text)
    setErrorTx(undefined)
  }
  const deleteAccount = () =>
    run(
      async () => {
        const proof = phone
          ? { phone_number: phone.nationalNumber, phone_country_code: phone.countryCallingCode }
          : { username: typed }
        const result = await userStore.deleteUser({ ...proof, reason, reason_text: reasonText })
        if (result.kind === 'ok') await userStore.logout({ source: 'delete-account-screen' })
        return result
      },
      () => setErrorTx('common.somethingWentWrong'),
    )
  const confirm = () => {
    if (phone && phone.number !== parsedPhoneNumber(userStore)?.number) setErrorTx('deleteAccount.incorrectPhoneNumber')
    else if (!phone && typed !== username) setErrorTx('deleteAccount.incorrectUsername')
    else void deleteAccount()
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <View style={styles.notice}>
        <Icon icon="info" size={20} />
        <Headline isStep style={styles.noticeText}>
          <Text tx="deleteAccount.deleteAlert" fontPreset="SUBBODY_BOOK" />
        </Headline>
      </View>
      {phone_number ? (
        <>
          <Text
            tx="deleteAccount.enterPhoneNumber"
            txOptions={{ number: onOneLine(censoredPhoneNumber(userStore)) }}
            fontPreset="BODY_BOOK"
          />
          <PhoneInput
            forwardRef={input}
            initialValue={`+${phone_country_code}`}
            onChangePhoneNumber={change}
            onSubmitEditing={() => isComplete && confirm()}
          />
        </>
      ) : (
        <>
          <Text tx="deleteAccount.enterUsername" txOptions={{ username }} fontPreset="BODY_BOOK" />
          <GeneralInput value={typed} onChangeText={change} autoCapitalize="none" autoCorrect={false} />
        </>
      )}
      <Announcement role="alert">
        <Text tx={errorTx} fontPreset="SUBBODY_BOOK" color="alertRed" style={styles.error} />
      </Announcement>
      <Button
        tx="deleteAccount.deleteMyAccount"
        theme="primary_cherry_red"
        disabled={!isComplete}
        loading={isBusy}
        onPress={confirm}
        style={styles.button}
      />
      <TextButton tx="common.cancel" disabled={isBusy} hitSlop={12} onPress={onCancel} style={styles.cancel} />
    </ScrollView>
  )
})
