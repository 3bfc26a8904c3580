import { Header } from 'app/components/legacy/header'
import { Screen } from 'app/components/screen'
import { CodeForm } from 'app/components/steps'
import { push } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { getSnapshot } from 'mobx-state-tree'
import { useState } from 'react'

const refusals = ['bad-request', 'rejected']

export function ValidatePhoneNumberCodeScreen({ navigation }: ScreenProps<'validatePhoneNumberCodeScreen'>) {
  const { userStore } = useStores()
  const [{ phone_number, phone_country_code }] = useState(() => getSnapshot(userStore)) // a refresh may bring the old one

  const submit = async (code: string) => {
    const isRight = await userStore.checkPhoneCode(code)
    if (!isRight)
      return translate(
        refusals.includes(userStore.checkPhoneError ?? '')
          ? 'validatePhoneNumberCodeScreen.invalidCode'
          : 'common.somethingWentWrong',
      )
    if (navigation.isFocused()) push(navigation, 'allowNotificationsScreen')
  }
  return (
    <Screen>
      <Header leftIcon="back" onLeftPress={navigation.goBack} />
      <CodeForm
        titleTx="validatePhoneNumberCodeScreen.whatsTheCode"
        textTx="validatePhoneNumberCodeScreen.enterTheCode"
        phoneNumber={`+${phone_country_code}${phone_number}`}
        buttonTx="common.next"
        resendTx="validatePhoneNumberCodeScreen.resendCode"
        submit={submit}
        resend={() => userStore.verifyPhoneNumber(phone_number ?? '', phone_country_code ?? '')}
        testID="ValidatePhoneNumberCode.Next"
      />
    </Screen>
  )
}
