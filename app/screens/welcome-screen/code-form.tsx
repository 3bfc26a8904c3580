import type { Result } from 'app/api/result'
import { CodeField } from 'app/components/code-field'
import { Text } from 'app/components/text'
import { Loader } from 'app/design-system/components/atoms/loader'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme'
import { focusKeyboard } from 'app/utils/focus-keyboard'
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { styles } from './code-form.styles'
import { ErrorLine } from './error-line'
import { NextButton } from './next-button'
import { StepFrame } from './step-frame'
import { useStepFocus } from './use-step-focus'

const LENGTH = 6

/** Blanks and hyphens at which no line ends. */
const onOneLine = (phoneNumber: string) => phoneNumber.replaceAll(' ', '\u00a0').replaceAll('-', '-\u2060')

export interface CodeFormProps {
  titleTx: TxKey
  textTx: TxKey
  /** Where the code was sent. */
  phoneNumber: string
  buttonTx: TxKey
  /** Whether the code led on. */
  submit: (code: string) => Promise<boolean>
  resend: () => Promise<Result>
  /** For a refusal without words. */
  refusedTx?: TxKey
  accessibilityLabel: string
}

/** Takes the code that was sent to a phone; its key is the attempt. The last digit sends it off. */
export const CodeForm = observer(function CodeForm({
  titleTx,
  textTx,
  phoneNumber,
  buttonTx,
  submit,
  resend,
  refusedTx,
  accessibilityLabel,
}: CodeFormProps) {
  const { authStore } = useStores()
  const field = useRef<TextInput>(null)
  const [code, setCode] = useState('')
  const [isEnabled, setIsEnabled] = useState(false)
  const [isUnderWay, setIsUnderWay] = useState(false)
  const [notice, setNotice] = useState<'failed' | 'sending' | 'sent'>()

  useStepFocus(field, isUnderWay)

  const check = async (typed: string) => {
    authStore.clearErrorMessage()
    setIsUnderWay(true)
    const leadsOn = await submit(typed)
    setIsUnderWay(false)
    if (!leadsOn) setNotice('failed')
  }
  const change = (typed: string) => {
    if (isUnderWay) return
    setCode(typed)
    setNotice(undefined)
    if (typed.length !== LENGTH) return
    setIsEnabled(true)
    void check(typed)
  }
  const sendAgain = async () => {
    setCode('')
    setNotice('sending')
    focusKeyboard(field)
    const { kind } = await resend()
    setNotice(kind === 'ok' ? 'sent' : 'failed')
  }

  return (
    <StepFrame
      titleTx={titleTx}
      textTx={textTx}
      textTxOptions={{ phoneNumber: onOneLine(phoneNumber) }}
      footer={
        <NextButton
          tx={buttonTx}
          disabled={!isEnabled}
          loading={isUnderWay}
          onPress={() => check(code)}
          accessibilityLabel={accessibilityLabel}
        />
      }
    >
      <CodeField
        forwardRef={field}
        value={code}
        setValue={change}
        cellCount={LENGTH}
        accessibilityLabel={translate(titleTx)}
      />
      <ErrorLine text={notice === 'failed' ? authStore.errorMessage || translate(refusedTx) : ''} />
      <PressableOpacity
        onPress={sendAgain}
        disabled={isUnderWay || notice === 'sending'}
        hitSlop={12}
        style={styles.resend}
      >
        <Text preset="footer" tx="WelcomeScreen.resendCode" color={palette.tolvaBlue} weight="bold" />
      </PressableOpacity>
      {notice === 'sending' ? <Loader containerStyle={styles.sending} /> : null}
      {notice === 'sent' ? (
        <Text preset="title" tx="WelcomeScreen.newCodeSent" align="center" accessibilityRole="alert" />
      ) : null}
    </StepFrame>
  )
})
