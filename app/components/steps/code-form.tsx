import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Loader } from 'app/design-system/components/atoms/loader'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { getErrorMessage } from 'app/dialogs/error-message'
import { type TxKey, translate } from 'app/i18n/translate'
import { useFieldError } from 'app/platform/inputs/field-error'
import { focusKeyboard } from 'app/platform/inputs/focus-keyboard'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { onOneLine } from 'app/utils/text'
import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { CodeField } from '../code-field'
import { Text } from '../legacy/text'
import { ErrorLine } from './error-line'
import { NextButton } from './next-button'
import { StepFrame } from './step-frame'
import { useStepFocus } from './use-step-focus'

const LENGTH = 6

export interface CodeFormProps {
  titleTx: TxKey
  textTx: TxKey
  /** The phone number that the code was sent to. */
  phoneNumber: string
  buttonTx: TxKey
  resendTx?: TxKey
  /** Resolves to the error text, or to nothing once the code was accepted. */
  submit: (code: string) => Promise<string | null | undefined>
  /** Checked after a refusal. True if a new code is needed, which is then sent automatically. */
  needsNewCode?: () => boolean
  resend: () => Promise<{ kind: string; code?: string; message?: string }>
  testID: string
}

/** The form for a code sent by text message. The last digit submits it. A new React key starts it over. */
export function CodeForm({
  titleTx,
  textTx,
  phoneNumber,
  buttonTx,
  resendTx = 'WelcomeScreen.resendCode',
  submit,
  needsNewCode,
  resend,
  testID,
}: CodeFormProps) {
  const field = useRef<TextInput>(null)
  const [code, setCode] = useState('')
  const [isEnabled, setIsEnabled] = useState(false)
  const [isUnderWay, setIsUnderWay] = useState(false)
  const [resent, setResent] = useState<'sending' | 'sent'>()
  const [error, setError] = useState<string | null>()
  const errorId = useFieldError(field, Boolean(error))

  useStepFocus(field, isUnderWay)

  const check = async (typed: string) => {
    setError(null)
    setIsUnderWay(true)
    const refusal = await submit(typed)
    setIsUnderWay(false)
    if (refusal && needsNewCode?.()) await sendAgain()
    else setError(refusal)
  }
  const change = (typed: string) => {
    if (isUnderWay) return
    setCode(typed)
    setResent(undefined)
    setError(null)
    if (typed.length !== LENGTH) return
    setIsEnabled(true)
    void check(typed)
  }
  const sendAgain = async () => {
    setCode('')
    setError(null)
    setResent('sending')
    focusKeyboard(field)
    const result = await resend()
    setResent(result.kind === 'ok' ? 'sent' : undefined)
    if (result.kind !== 'ok') setError(getErrorMessage(result))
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
          testID={testID}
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
      <ErrorLine id={errorId} text={error} />
      <PressableOpacity
        onPress={sendAgain}
        disabled={isUnderWay || resent === 'sending'}
        hitSlop={12}
        style={{ alignSelf: 'center', marginVertical: moderateScale(12) }}
      >
        <Text preset="footer" tx={resendTx} color={themePalette.tolvaBlue} weight="bold" />
      </PressableOpacity>
      {resent === 'sending' ? <Loader containerStyle={{ alignSelf: 'center' }} /> : null}
      {resent === 'sent' ? (
        <Announcement role="alert">
          <Text preset="title" tx="WelcomeScreen.newCodeSent" align="center" />
        </Announcement>
      ) : null}
    </StepFrame>
  )
}
