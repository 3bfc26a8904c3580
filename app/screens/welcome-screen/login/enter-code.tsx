import { CodeForm, type CodeFormProps } from '../code-form'

export const EnterCode = (props: Pick<CodeFormProps, 'phoneNumber' | 'submit' | 'resend'>) => (
  <CodeForm
    {...props}
    titleTx="WelcomeScreen.whatsCode"
    textTx="WelcomeScreen.loginVerifyYourPhone"
    buttonTx="WelcomeScreen.login"
    refusedTx="errors.INVALID_PHONE_CODE"
    accessibilityLabel="LoginCode.LoginButton"
  />
)
