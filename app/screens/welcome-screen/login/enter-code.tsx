import { CodeForm, type CodeFormProps } from 'app/components/steps'

export const EnterCode = (props: Pick<CodeFormProps, 'phoneNumber' | 'submit' | 'needsNewCode' | 'resend'>) => (
  <CodeForm
    {...props}
    titleTx="WelcomeScreen.whatsCode"
    textTx="WelcomeScreen.loginVerifyYourPhone"
    buttonTx="WelcomeScreen.login"
    testID="LoginCode.LoginButton"
  />
)
